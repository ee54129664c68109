/** The pages of the sheet. */
export type PaySheetRoutes = { Payment: undefined; AccountSelection: undefined };
