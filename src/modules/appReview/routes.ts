export type AppReviewRoutes = { AppReviewDialog: undefined };
