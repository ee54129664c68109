export type DocumentPageProps = {
  /** A whole document, without links. Scripts in it don't run in a browser. */
  html: string;
  /** What people who can't see it hear that it is. */
  title: string;
  testID: string;
};

/** Tall enough for whatever the app shows so, until the document's own height is known. */
export const FIRST_HEIGHT = 4000;
