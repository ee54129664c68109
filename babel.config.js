module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // Jest has no bundler that understands import(), so lazily loaded screens need it rewritten.
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [],
  };
};
