export type CheckSide = 'front' | 'back';

/** One side of a check as the camera took it. */
export type CheckPhoto = {
  /** JPEG in base64. */
  image: string;
  /** What makes it hard to read, in words for the customer. */
  warnings: string[];
};
