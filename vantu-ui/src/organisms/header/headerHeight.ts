/** The bar's height below the screen's top inset. */
export const HEADER_HEIGHT = 64;
