import type { PdfFile } from './PdfFile';

/** In a browser the address is the document itself, which nobody has to be asked for. */
export const writePdfFile = async (base64: string, _name: string): Promise<PdfFile> => ({
  url: `data:application/pdf;base64,${base64}`,
  remove: () => {},
});
