export type AppReviewRoutes = { AppReviewDialog: undefined };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends AppReviewRoutes {}
  }
}
