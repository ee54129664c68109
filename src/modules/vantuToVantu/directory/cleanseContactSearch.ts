/** Without spare blanks, and the marks of text direction that come with a copied phone number. */
export const cleanseContactSearch = (text: string): string =>
  text
    .replace(/[\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, '')
    .replace(/\s+/g, ' ')
    .trimStart();
