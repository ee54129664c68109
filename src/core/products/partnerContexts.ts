/** How a shopper of the retail partner arrived. */
export const ShopperContext = {
  GUEST_SHOPPER: 'GUEST_SHOPPER',
  LOGGED_IN: 'LOGGED_IN',
  CASH: 'CASH',
} as const;
export type ShopperContext = keyof typeof ShopperContext;

/** Why a customer of the Orrin partner came. */
export const OrrinContext = {
  NEW_SAVER: 'NEW_SAVER',
  FENNIX: 'FENNIX',
  SAVE_MIGRATION: 'SAVE_MIGRATION',
  TERMINATED_EMPLOYEE: 'TERMINATED_EMPLOYEE',
  CREWLINE_PROSPECT: 'CREWLINE_PROSPECT',
  THREE_DAY_EARLY_PAY: 'THREE_DAY_EARLY_PAY',
} as const;
export type OrrinContext = keyof typeof OrrinContext;

/** Whether a gig driver comes from the programme's onboarding or drives already. */
export const TesselSource = {
  ONBOARDING: 'ONBOARDING',
  EXISTING_DRIVER: 'EXISTING_DRIVER',
} as const;
export type TesselSource = keyof typeof TesselSource;

type PartnerContext = { source?: string; partner?: string };

export const isMoneyServicesContext = (context?: PartnerContext) => context?.source === 'PARTNER';

export const isOrrinReferralContext = (context?: PartnerContext) =>
  isMoneyServicesContext(context) && context?.partner === 'ORRIN';

export const isGrovaneTesselReferralContext = (context?: PartnerContext) =>
  isMoneyServicesContext(context) && context?.partner === 'GROVANE_TESSEL';

export const isOrrinContext = (value: unknown): value is OrrinContext =>
  Object.values<unknown>(OrrinContext).includes(value);

export const isShopperContext = (value: unknown): value is ShopperContext =>
  Object.values<unknown>(ShopperContext).includes(value);
