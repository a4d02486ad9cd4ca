module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Jest's module sandbox does not support import().
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
