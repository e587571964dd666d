import type {ParamListBase} from '@react-navigation/native';
import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {useTheme} from '@/components/use-theme';
import {fontFamily} from '@/constants/font-family';
import {useTranslation} from '@/platform/i18n';

/** A page with nothing but a name, and below it what is given. */
export const EmptyPageBody = ({name, children}: {name: string; children?: ReactNode}) => {
  const {colors} = useTheme();
  return (
    <View style={[styles.page, {backgroundColor: colors.background}]}>
      <Text style={[styles.name, {color: colors.description}]}>{name}</Text>
      {children}
    </View>
  );
};

/** Stands in for a screen that isn't built yet. Its own way back serves routes without a header. */
export const EmptyPage = ({route, navigation}: NativeStackScreenProps<ParamListBase>) => {
  const {colors} = useTheme();
  const {t} = useTranslation();
  return (
    <EmptyPageBody name={route.name}>
      {navigation.canGoBack() && (
        <Pressable role="button" style={styles.back} onPress={navigation.goBack}>
          <Text style={[styles.backText, {color: colors.link}]}>{t('Go Back')}</Text>
        </Pressable>
      )}
    </EmptyPageBody>
  );
};

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 15},
  name: {fontFamily, fontSize: 16, lineHeight: 25, textAlign: 'center'},
  back: {padding: 15},
  backText: {fontFamily, fontSize: 16, fontWeight: '500'},
});
