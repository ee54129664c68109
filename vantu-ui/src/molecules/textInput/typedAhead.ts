/** A phone's keyboard only writes into the open field. */
export const typeAhead = (_text: string) => {};
export const forgetTypedAhead = () => {};
