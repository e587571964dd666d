import {HeaderBackButton} from '@react-navigation/elements';
import type {ParamListBase} from '@react-navigation/native';
import type {
  NativeStackNavigationOptions,
  NativeStackScreenProps,
} from '@react-navigation/native-stack';
import type {ComponentType} from 'react';
import {HeaderTitle} from '@/components/header-title';
import {EmptyPage} from '@/navigation/empty-page';
import {
  baseNativeHeaderBackButtonProps,
  baseNavigatorOptions,
} from '@/navigation/root/navigator-options';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {useTranslation} from '@/platform/i18n';

type ScreenProps = NativeStackScreenProps<ParamListBase>;

interface GroupScreen {
  name: string;
  /** The header's title in English. Without one the screen sets its own, or has none. */
  title?: string;
  /** Each screen names its own route parameters. Without a component the empty page shows. */
  component?: ComponentType<never>;
  options?: NativeStackNavigationOptions;
}

/** For a screen that may only be left by its own buttons. */
export const noBackButton: NativeStackNavigationOptions = {headerLeft: () => null};

const TranslatedTitle = ({text}: {text: string}) => {
  const {t} = useTranslation();
  return <HeaderTitle>{t(text)}</HeaderTitle>;
};

const withBackButton = ({navigation}: ScreenProps): NativeStackNavigationOptions => ({
  ...baseNavigatorOptions,
  headerLeft: ({canGoBack}) =>
    canGoBack ? (
      <HeaderBackButton
        {...baseNativeHeaderBackButtonProps}
        onPress={navigation.goBack}
      />
    ) : null,
});

/** A group of screens that the root stack holds as its own, each with a header and a way back. */
export const screenGroup = (
  Stack: RootNavigator,
  screens: GroupScreen[],
  groupOptions?: NativeStackNavigationOptions,
) => (
  <Stack.Group screenOptions={props => ({...withBackButton(props), ...groupOptions})}>
    {screens.map(({name, title, component = EmptyPage, options}) => (
      <Stack.Screen
        key={name}
        name={name}
        component={component as ComponentType<ScreenProps>}
        options={{
          ...(title && {headerTitle: () => <TranslatedTitle text={title} />}),
          ...options,
        }}
      />
    ))}
  </Stack.Group>
);
