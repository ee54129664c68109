import { CommonActions, type NavigationState } from '@react-navigation/native';
import type { CryptoApplication, CryptoApplicationsReply } from '@/domain/crypto/endpoints';
import type { CryptoNavigation, CryptoRoutes } from '../routes';

export type Page = {
  [Name in keyof CryptoRoutes]: undefined extends CryptoRoutes[Name]
    ? { name: Name; params?: CryptoRoutes[Name] }
    : { name: Name; params: CryptoRoutes[Name] };
}[keyof CryptoRoutes];

/** For someone who wants to buy without a crypto account. The latest word on an earlier application holds. */
export function firstPage(list?: CryptoApplicationsReply) {
  switch (list?.applications[0]?.state) {
    case 'PENDING':
      return 'CryptoPendingApplicationScreen';
    case 'DECLINED':
      return 'CryptoDeclinedApplicationScreen';
    default:
      return 'CryptoOnboardingEntrance';
  }
}

/** An application takes a verified e-mail address, then the agreements. */
export function pageAfterEntrance(
  status: CryptoApplication['email_verification_status'],
  email?: string,
) {
  if (status === 'EMAIL_VERIFIED') return { name: 'CryptoAgreements' } satisfies Page;
  return status === 'EMAIL_NOT_FOUND' || !email
    ? ({ name: 'CryptoUpdateEmail', params: { email } } satisfies Page)
    : ({ name: 'CryptoEmailOTP', params: { email } } satisfies Page);
}

/** How the sending of an application ended. */
export type Outcome =
  | 'APPLICATION_APPROVED'
  | 'APPLICATION_DECLINED'
  | 'APPLICATION_PENDING'
  /** The decision, or the account after it, took longer than anybody would wait. */
  | 'ENROLLMENT_TIMEOUT'
  | 'ERROR';

export function pageAfterRefusal(outcome: Exclude<Outcome, 'APPLICATION_APPROVED'>) {
  switch (outcome) {
    case 'APPLICATION_DECLINED':
      return 'CryptoDeclinedApplicationScreen';
    case 'APPLICATION_PENDING':
    case 'ENROLLMENT_TIMEOUT':
      return 'CryptoPendingApplicationScreen';
    default:
      return 'CryptoOnboardingGenericError';
  }
}

/** Leaves an application for the coin that the customer came for. */
export function backToCoin(navigation: CryptoNavigation, symbol: string) {
  // Without its pages, as the coin's own may not lie below them.
  const { routes } = navigation.getState();
  if (routes.some(({ name }) => name === 'CryptoOnboardingEntrance')) {
    navigation.popTo('CryptoOnboardingEntrance');
  }
  navigation.popTo('CryptoDetails', { symbol });
}

const PROMOTION: string[] = [
  'CryptoCrossSellInterstitial',
  'CryptoAssetSelection',
] satisfies Page['name'][];

/** For `dispatch`: nobody who has an account goes back to where they picked their first coin. */
export function forgetPromotion(state: NavigationState) {
  const routes = state.routes.filter(({ name }) => !PROMOTION.includes(name));
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
}
