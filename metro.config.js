const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
// the music track; the bundler does not know this ending by itself
config.resolver.assetExts.push("ogg");

module.exports = config;
