/** A whole text that is a number, such as "-1.5". */
export const NUMBER = /^-?\d+(\.\d+)?$/;

/** A number of the United States as people type it, with or without country code and separators. */
export const IS_USA_PHONE_NUMBER = /^\s*(\+?1[\s.-]?)?\(?\d{3}\)?[\s.-]?\d{3}[\s.-]?\d{4}\s*$/;
