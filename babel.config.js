/** The bundler keeps a default export that nobody imports. This library's brings along all of its hundred codes. */
const leaveOutAllCodes = () => ({
  visitor: {
    ExportDefaultDeclaration(path, { filename }) {
      if (filename?.endsWith('bwip-js-gen.mjs')) path.remove();
    },
  },
});

module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    plugins: [
      leaveOutAllCodes,
      // Jest has no bundler that understands import(), so lazily loaded screens need it rewritten.
      ...(isTest ? ['@babel/plugin-transform-dynamic-import'] : []),
    ],
  };
};
