/** A phone's keyboard only writes into the open field. */
export const forgetTypedAhead = () => {};
