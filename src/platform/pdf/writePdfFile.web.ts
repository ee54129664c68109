import type { PdfFile } from './PdfFile';

/** A browser keeps the document in its memory, under an address that only this page knows. */
export async function writePdfFile(base64: string, _name: string): Promise<PdfFile> {
  const content = await (await fetch(`data:application/pdf;base64,${base64}`)).blob();
  const url = URL.createObjectURL(content);
  return { url, remove: () => URL.revokeObjectURL(url) };
}
