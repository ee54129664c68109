export const penniesToDollars = (pennies: number): number => pennies / 100;
