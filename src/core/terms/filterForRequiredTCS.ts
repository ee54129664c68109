type Versioned = { name: string; version: number };

/** The customer's copies of the required documents, in the order in which they are required. */
export const filterForRequiredTCS = <Document extends Versioned>(
  documents: Document[],
  required: Versioned[],
): Document[] =>
  required.flatMap(
    ({ name, version }) =>
      documents.find((document) => document.name === name && document.version === version) ?? [],
  );
