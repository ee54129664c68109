/** A legal document and its version. */
export type TermsDocument = {
  name: string;
  /** Higher is newer. */
  version: number;
  /** Text of the link to it. */
  display_name: string;
  /** Address of the page. */
  path: string;
};
