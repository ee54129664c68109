import type { CreditCardEntryPoint } from '@/domain/creditCard/application/creditCardOnboardingSlice';
import type { CreditCardApplicationFlow } from '@/domain/creditCard/application/endpoints';
import type { CreditCardOnboardingRoutes } from '../routes';

type Route = keyof CreditCardOnboardingRoutes;

/** The pages that count; those that stand together are one step, of which everybody sees one page. */
const NAME: Route[] = ['CreditCardOnboardingNameScreen'];
const PHONE: Route[] = ['AuthForOnboarding'];
const APPLICATION: Route[][] = [
  [
    'CreditCardOrganicOnboardingProfileInformationNonKycScreen',
    'CreditCardOrganicOnboardingPersonalInformationKycScreen',
  ],
  [
    'CreditCardOrganicOnboardingPersonalInformationNonKycScreen',
    'CreditCardOrganicOnboardingProfileInformationKycScreen',
  ],
  ['CreditCardOnboardingOfferScreen'],
  ['CreditCardOnboardingAcceptedScreen', 'CreditCardOnboardingDeclinedScreen'],
  ['CreditCardOnboardingSetPasscodeScreen'],
];

type Way = {
  flow: CreditCardApplicationFlow;
  entryPoint: CreditCardEntryPoint;
  /** The phone number was proven on the welcome screen already. */
  isFromWelcome: boolean;
};

/** At which step each page stands. Whom a letter or a partner sends has mostly given a name there. */
export function progressOf({ flow, entryPoint, isFromWelcome }: Way) {
  const isOrganic = flow === 'PRE_QUALIFICATION' && entryPoint === 'organic';
  const start = isOrganic && !isFromWelcome ? [NAME, PHONE] : [[...NAME, ...PHONE]];
  const pages = [...start, ...APPLICATION];
  const steps = Object.fromEntries(pages.flatMap((page, step) => page.map((name) => [name, step])));
  return { steps, totalSteps: pages.length };
}
