import type { EnrollmentsV2 } from '@/core/enrollments/Enrollments';
import {
  hasSpendDownEnrollmentV2,
  hasWalletEnrollmentV2,
} from '@/core/enrollments/enrollmentRules';
import type { Session } from '@/core/session/types';
import {
  needsLoginWithPasscode,
  needsPasscodeSet,
  needsVerifySSN,
} from '@/domain/onboarding/scopeRules';
import type { WalletOnboardingRoutes } from '../../routes';

type Shopper = {
  session: Session;
  enrollments: EnrollmentsV2;
  /** The workplace product sent them. */
  isCrewline: boolean;
  /** Who they are is known already, and only looked over. */
  isKnown: boolean;
};

/** What a shopper who has proven their phone number is asked for next. */
export function chooseFirstStep(shopper: Shopper) {
  const { session, enrollments, isCrewline, isKnown } = shopper;
  const hasWallet = hasWalletEnrollmentV2(enrollments);
  const steps: [boolean, keyof WalletOnboardingRoutes][] = [
    [hasSpendDownEnrollmentV2(enrollments), 'WalletSpendDownDeniedScreen'],
    [needsVerifySSN(session), 'WalletEcomOnboardingVerifySSNScreen'],
    [needsLoginWithPasscode(session), 'WalletEcomOnboardingEnterPasscodeScreen'],
    [hasWallet && needsPasscodeSet(session), 'WalletEcomOnboardingSetPasscodeScreen'],
    // Nobody joins twice.
    [hasWallet, isCrewline ? 'CrewlineUserScreen' : 'WalletDetermineOnboardedUserState'],
    [isCrewline, 'CrewlineStartUserScreen'],
    [isKnown, 'WalletEcomOnboardingConfirmProfileScreen'],
  ];
  return steps.find(([isDue]) => isDue)?.[1] ?? 'WalletEcomOnboardingFirstLastNameScreen';
}
