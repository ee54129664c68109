/** Browsers drop the name of what has no role, and "text" is none. */
export const NAMED_TEXT_ROLE = 'image';
