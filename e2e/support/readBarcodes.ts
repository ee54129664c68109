import { readFile } from 'node:fs/promises';
import { prepareZXingModule, readBarcodes as readImage } from 'zxing-wasm/reader';

const DECODER = require.resolve('zxing-wasm/reader/zxing_reader.wasm');

/** What a scanner reads off a picture. */
export async function readBarcodes(picture: Uint8Array) {
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(await readFile(DECODER)).buffer } });
  const codes = await readImage(picture);
  return codes.map(({ format, text }) => `${format} ${text}`);
}
