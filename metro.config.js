const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The build writes the settings into the code it keeps for the next time, so a server's old
// address would stay in the app after the setting has changed.
const settings = Object.entries(process.env).filter(([name]) =>
  name.startsWith('EXPO_PUBLIC_'),
);
config.cacheVersion = JSON.stringify([config.cacheVersion, settings.sort()]);

module.exports = config;
