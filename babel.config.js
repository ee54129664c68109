/** The bundler keeps a default export that nobody imports: this library's brings along all of its hundred codes. */
const leaveOutDefaultExport = () => ({
  visitor: { ExportDefaultDeclaration: (path) => path.remove() },
});

module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // Jest has no bundler that understands import(), so lazily loaded screens need it rewritten.
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [],
    overrides: [{ test: /bwip-js-gen\.mjs$/, plugins: [leaveOutDefaultExport] }],
  };
};
