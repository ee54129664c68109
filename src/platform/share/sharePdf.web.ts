import { shareFile, shareImage } from './shareImage.web';

const mimeType = 'application/pdf';
const options = { failOnCancel: false };

/** Offers a document in the browser's share sheet, or saves it where there is none for files. */
export const sharePdf = (content: string, name: string): Promise<void> =>
  shareFile(new File([content], name, { type: mimeType }), options);

/** The same for one that the browser keeps already. */
export const sharePdfFile = ({ url, name }: { url: string; name: string }): Promise<void> =>
  shareImage({ uri: url, name, mimeType }, options);
