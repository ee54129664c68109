import type { Enrollments } from '@/core/enrollments/Enrollments';
import type { Session } from '@/core/session/types';
import { isAccountReady, needsPasscodeSet } from '@/domain/onboarding/scopeRules';

/**
 * What comes after the name. Whoever holds the wallet already, but came back by a code alone, still
 * proves that it is theirs.
 */
export function chooseOrganicStep(session: Session, enrollments: Enrollments = {}) {
  if (!enrollments.vantu_wallet) return 'WalletOnboardingConfirmProfileScreen';
  if (isAccountReady(session)) return 'app';
  return needsPasscodeSet(session)
    ? 'WalletOnboardingSetPasscodeScreenV2'
    : 'WalletOnboardingEnterPasscodeScreen';
}
