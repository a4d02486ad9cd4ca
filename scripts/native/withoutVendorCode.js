const { getExcludedVendors } = require('./vendors');

/**
 * Extends a Metro config. A vendor's SDK is imported only by files named `<name>.<vendor>.ts`,
 * which resolve to an empty module when the vendor is not in the build (see `vendorModule.ts`).
 */
module.exports = function withoutVendorCode(config) {
  const excluded = Object.fromEntries(
    ['android', 'ios', 'web'].map(platform => [platform, getExcludedVendors(platform)]),
  );
  const { resolveRequest } = config.resolver;
  config.resolver.resolveRequest = (context, request, platform) => {
    const isAppCode = !context.originModulePath.includes('node_modules');
    for (const { name, packages } of (isAppCode && excluded[platform]) || []) {
      if (request.endsWith(`.${name}`)) return { type: 'empty' };
      if (packages.some(item => request === item || request.startsWith(`${item}/`))) {
        throw new Error(`Only a file named *.${name}.ts may import ${request}.`);
      }
    }
    return resolveRequest(context, request, platform);
  };
  return config;
};
