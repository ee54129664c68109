export interface DisclaimerLink {
  text?: string;
  /** What the server calls the link's words. */
  copy?: string;
  url: string;
  testID?: string;
}

/** A piece of small print: plain words, or words that open a page. */
export type DisclaimerPart = string | DisclaimerLink;
