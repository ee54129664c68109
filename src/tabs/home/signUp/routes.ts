/**
 * Lists the sign-up route; undefined means that it takes no params.
 */
export type SignUpRoutes = { CheckingSavingSignUp: undefined };
