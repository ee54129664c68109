/** Some services write a document's version as text; everything after the reading counts in numbers. */
export const withVersionNumber = <Document extends { version: number | string }>(
  document: Document,
): Omit<Document, 'version'> & { version: number } => ({
  ...document,
  version: Number(document.version),
});
