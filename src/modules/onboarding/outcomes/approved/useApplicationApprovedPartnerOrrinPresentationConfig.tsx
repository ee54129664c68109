import type { PresentationConfig } from '@/components/onboarding/decisionPages/presentation';
import { selectOrrinContext } from '@/core/onboarding/onboardingSelectors';
import { Partner } from '@/core/products/partner';
import type { OrrinContext } from '@/core/products/partnerContexts';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePaycheckPage } from './usePaycheckPage';
import '../strings';

const SUBTITLES = {
  NEW_SAVER: 'orrinNewSaverSuccessSubtitle',
  FENNIX: 'orrinFennixSuccessSubtitle',
  SAVE_MIGRATION: 'orrinSaveMigrationSuccessSubtitle',
  TERMINATED_EMPLOYEE: 'orrinTerminatedEmployeeSuccessSubtitle',
  CREWLINE_PROSPECT: 'onboardingApprovedSubtitle',
  THREE_DAY_EARLY_PAY: 'onboardingApprovedSubtitle',
} as const satisfies Record<OrrinContext, string>;

/** For those whose employer works with Orrin; what brought them says what the account is good for. */
export function useApplicationApprovedPartnerOrrinPresentationConfig(
  onContinue: () => void,
): PresentationConfig {
  const context = useAppSelector(selectOrrinContext);
  return usePaycheckPage({
    partner: Partner.ORRIN,
    subtitle: templateTs1(context ? SUBTITLES[context] : 'onboardingApprovedSubtitle'),
    earlyPay: templateTs1(
      context === 'THREE_DAY_EARLY_PAY'
        ? 'associateOnboardingSuccessValueProp2'
        : 'onboardingApprovedEarlyPayValueProp',
    ),
    directDepositUrl: config.DIRECT_DEPOSIT_HELP_URL,
    onContinue,
  });
}
