export type HomeRoutes = { Balance: undefined };
