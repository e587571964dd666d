require('react-native-gesture-handler/jestSetup');
require('react-native-reanimated').setUpTests();
// The renderer loads when it is first needed. Compiled here, before any test's time runs: on
// a clean checkout that takes seconds.
require('react-native').findNodeHandle(null);
