/** A loan, what became of it and how it is looked after. */
export const detailsScreens = {};
