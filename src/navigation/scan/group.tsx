/*
 * Registers the scan screen, which has neither title nor component and so shows the empty page.
 */
import type {RootNavigator} from '@/navigation/root/root-stack';
import {ScanScreens} from '@/navigation/scan/screens';
import {screenGroup} from '@/navigation/screen-group';

export const ScanGroup = ({Scan}: {Scan: RootNavigator}) =>
  screenGroup(Scan, [{name: ScanScreens.Root}]);
