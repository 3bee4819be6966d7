/**
 * Lets imports start with app, framework or host by mapping each name to the folder beside this
 * config.
 */
const path = require('node:path');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

const folders = ['app', 'framework', 'host'];

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  resolver: {
    extraNodeModules: Object.fromEntries(folders.map((name) => [name, path.join(__dirname, name)])),
  },
});
