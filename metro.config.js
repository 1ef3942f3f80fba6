const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, not when it is imported: an old phone starts with little more than the launch.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// A phone's channel is fixed when it is built, so the others leave the catalogue out. One browser build serves them all.
config.resolver.resolveRequest = (context, name, platform) => {
  const isLeftOut = platform !== 'web' && process.env.TOLVEK_RELEASE_CHANNEL !== 'CATALOGUE';
  if (isLeftOut && name.startsWith('@/catalogue/')) return { type: 'empty' };
  return context.resolveRequest(context, name, platform);
};

module.exports = config;
