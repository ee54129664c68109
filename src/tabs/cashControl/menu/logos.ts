/** Companies that customers can pay with their card, written as they write themselves. */
export const LOGOS = {
  CashControlDoorDashLogo: 'DoorDash',
  CashControlPayPalLogo: 'PayPal',
  CashControlUberLogo: 'Uber',
};

export type LogoName = keyof typeof LOGOS;

export const LOGO_NAMES = Object.keys(LOGOS) as LogoName[];
