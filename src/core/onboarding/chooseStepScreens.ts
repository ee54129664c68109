import type { Partner } from '@/core/products/partner';
import type { ProductType } from '@/core/products/productTypes';

/** The screens that count as steps of an application, in order, for each flow. */
export const ONBOARDING_STEPS_V2 = {
  banking: {
    validStepScreens: [
      'OnboardingHomeAddressSearchScreen',
      'OnboardingEditHomeAddressScreen',
      'HomeAddressConfirmationScreen',
      'IdentityScreen',
    ],
  },
  walletV2: { validStepScreens: ['WalletConfirmProfileV2', 'WalletSetPasscodeV2'] },
  loans: { validStepScreens: [] },
  creditBuilder: { validStepScreens: [] },
  ddaCrossSell: { validStepScreens: [] },
  preFrontDoor: { validStepScreens: ['FirstLastNameScreen', 'EmailScreen'] },
  common: { validStepScreens: [] },
} as const satisfies Record<string, { validStepScreens: readonly string[] }>;

/** What an application knows of its person already. */
type KnownPerson = Partial<
  Record<'last_name' | 'email' | 'mailing_address' | 'ssn' | 'dob', unknown>
>;

interface Onboarding {
  product?: ProductType;
  /** The customer asked for the product; else the application names it. */
  isProductFromIntent: boolean;
  person?: KnownPerson;
  partner?: Partner;
  isFrontDoorEnabled: boolean;
  hasVisitedFrontDoor: boolean;
  isGettingKYCRoute: boolean;
  /** The screens on which the customer has been. */
  seen?: readonly string[];
}

const { banking, walletV2, loans, creditBuilder, preFrontDoor } = ONBOARDING_STEPS_V2;
const [NAME_SCREEN, EMAIL_SCREEN] = preFrontDoor.validStepScreens;
const [ADDRESS_SEARCH, ADDRESS_EDIT, ADDRESS_CONFIRMATION, IDENTITY] = banking.validStepScreens;

/** Another address for mail is asked for as a part of the last step of the home address. */
const MAILING_SCREENS = [
  'OnboardingMailingAddressSearchScreen',
  'OnboardingEditMailingAddressScreen',
  'MailingAddressConfirmationScreen',
];

/** The step that a screen belongs to. */
export const stepOfScreen = (screen: string) =>
  MAILING_SCREENS.includes(screen) ? ADDRESS_CONFIRMATION : screen;

const STEPS_OF_INTENT: Partial<Record<ProductType, readonly string[]>> = {
  vantu_wallet: walletV2.validStepScreens,
  vantu_pos_loan: loans.validStepScreens,
  vantu_credit_builder: creditBuilder.validStepScreens,
};

/** The screens that an application's progress is counted in. */
export function chooseStepScreens(onboarding: Onboarding): readonly string[] {
  const { product, isProductFromIntent, isFrontDoorEnabled } = onboarding;
  const stepsOfIntent = product && isProductFromIntent ? STEPS_OF_INTENT[product] : undefined;
  if (stepsOfIntent) return stepsOfIntent;
  if (product !== 'vantu_banking') return banking.validStepScreens;
  if (isProductFromIntent || !isFrontDoorEnabled) return stepsOfWay(onboarding);
  if (!onboarding.hasVisitedFrontDoor) return banking.validStepScreens;
  if (!onboarding.isGettingKYCRoute) return stepsOfWay(onboarding);
  const afterSearch = banking.validStepScreens.filter((screen) => screen !== ADDRESS_SEARCH);
  return [...preFrontDoor.validStepScreens, ...afterSearch];
}

/** Without what was known from the start. What has been answered since still counts as a step. */
function stepsOfWay({ person = {}, partner, seen = [] }: Onboarding): string[] {
  const unlessKnown = (screens: string[], ...fields: (keyof KnownPerson)[]) =>
    fields.every((field) => person[field]) && !screens.some((screen) => seen.includes(screen))
      ? []
      : screens;
  return [
    ...unlessKnown([NAME_SCREEN], 'last_name'),
    ...unlessKnown([EMAIL_SCREEN], 'email'),
    ...unlessKnown([ADDRESS_SEARCH, ADDRESS_EDIT, ADDRESS_CONFIRMATION], 'mailing_address'),
    ...unlessKnown([IDENTITY], 'ssn', 'dob'),
    partner === 'GROVANE_MONEY_SERVICES'
      ? 'QuilletOnboardingReviewScreen'
      : 'OrganicApplicationReviewScreen',
  ];
}
