/** Only browsers load a page anew. */
export const isReloaded = () => false;
