module.exports = function (api) {
  const target = api.caller((caller) => (caller?.name === 'metro' ? (caller.platform ?? 'phone') : 'test'));
  const lazyReexports = target === 'test' ? [] : ['./scripts/babel/lazyReexports.js'];
  if (target !== 'web') return { presets: ['babel-preset-expo'], plugins: lazyReexports };

  // A browser runs worklets as they are and needs no copy of their code as text.
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [...lazyReexports, ['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  };
};
