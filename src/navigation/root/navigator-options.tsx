/*
 * Holds the shared defaults that navigators and screens spread into their own options, so a key
 * written after the spread wins over the one here. The platform is asked once, when the module
 * loads: iOS gets a transparent header, Android a slide from the right. The window's width is also
 * read only then, so a later resize leaves the title's limit alone; an `appWidth` of 400 gives
 * 250.
 */
import type {HeaderBackButton} from '@react-navigation/elements';
import type {NativeStackNavigationOptions} from '@react-navigation/native-stack';
import type {ComponentProps} from 'react';
import {Dimensions} from 'react-native';
import {Back} from '@/components/back';
import {IS_ANDROID, IS_IOS} from '@/constants/constants';
import {appWidth} from '@/platform/app-width';

/** What all screens start from. */
export const baseNavigatorOptions: NativeStackNavigationOptions = {
  headerTitle: '',
  headerBackButtonDisplayMode: 'minimal',
  headerTitleAlign: 'center',
  headerShown: true,
  headerTransparent: IS_IOS,
  headerShadowVisible: false,
  headerBackButtonMenuEnabled: false,
  headerBackVisible: false,
  animation: IS_ANDROID ? 'slide_from_right' : 'default',
};

/** The look of a header's back button. */
export const baseNativeHeaderBackButtonProps: ComponentProps<typeof HeaderBackButton> = {
  displayMode: 'minimal',
  backImage: () => <Back opacity={1} />,
};

/** What the screens of the older stack style start from. */
export const oldBaseNavigatorOptions = {
  headerBackImage: () => <Back opacity={1} stackNavigation />,
  headerTitle: '',
  headerBackButtonDisplayMode: 'minimal',
  headerTitleAlign: 'center',
  headerStyle: {backgroundColor: 'transparent'},
  headerShadowVisible: false,
  headerTitleContainerStyle: {
    maxWidth: appWidth(Dimensions.get('window').width) - 150,
  },
} as const;
