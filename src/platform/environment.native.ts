// Secure random numbers come first: a package may draw one while it loads.
import 'react-native-get-random-values';
import 'expo';
import {installNodeGlobals} from '@/platform/node-globals';

installNodeGlobals();
