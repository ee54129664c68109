import { templateTs1 } from '@/core/strings/templateTs1';
import type { CrewlineAdvanceEligibility } from '@/domain/crewline/endpoints';
import './strings';

/** How often the customer can have an advance before payday. */
export function remainingText(eligibility: CrewlineAdvanceEligibility) {
  const { advancesRemaining, unlimitedAdvances, advancingEligibilityStatus } = eligibility;
  if (advancingEligibilityStatus !== 'ELIGIBLE') return templateTs1('crewlineCardUnavailable');
  if (unlimitedAdvances) return templateTs1('crewlineCardAnyTime');
  return templateTs1(advancesRemaining === 1 ? 'fennixLeftSingular' : 'fennixLeftPlural', {
    count: advancesRemaining,
  });
}
