/** What we draw of the barcode library, and what draws it. */
const OUR_CODES = /^bwipp_(code128|pdf417|qrcode|encode|symlist)$/;

/** It can also find each of its hundred codes by name, for which the bundler would keep them all: 0.7 MB. */
const leaveOutOtherCodes = () => ({
  visitor: {
    FunctionDeclaration(path, { filename }) {
      if (path.node.id?.name === 'bwipp_lookup' && filename?.endsWith('bwipp.mjs')) path.remove();
    },
    ExportSpecifier(path, { filename }) {
      if (!filename?.endsWith('bwipp.mjs')) return;
      const { name } = path.node.exported;
      if (name.startsWith('bwipp_') && !OUR_CODES.test(name)) path.remove();
    },
  },
});

module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    plugins: [
      leaveOutOtherCodes,
      // Jest has no bundler that understands import(), so lazily loaded screens need it rewritten.
      ...(isTest ? ['@babel/plugin-transform-dynamic-import'] : []),
    ],
  };
};
