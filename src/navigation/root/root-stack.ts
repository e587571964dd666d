import type {ParamListBase} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';

/** The one stack in which every screen group registers its screens. */
export const Root = createNativeStackNavigator<ParamListBase>();

export type RootNavigator = typeof Root;

/** Routes of the root stack that belong to no screen group. */
export const RootStacks = {TABS: 'Tabs'} as const;
