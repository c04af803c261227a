module.exports = function (api) {
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  if (!isBrowser) return { presets: ['babel-preset-expo'] };

  // A browser runs worklets as they are and needs no copy of their code as text.
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  };
};
