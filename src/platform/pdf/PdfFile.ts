/** A document that lies on the device for as long as it is shown. */
export type PdfFile = { url: string; remove: () => void };
