export type GraduationRoutes = { CreditBuilderGraduationInterstitial: undefined };
