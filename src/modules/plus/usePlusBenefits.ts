/*
 * Builds the rows for a list of benefits: savings, overdraft and checks, in that order. The
 * savings row quotes the store's APY and is left out while that is missing or zero, so callers get
 * two or three rows.
 */
import type { BulletPlatterItem } from 'vantu-ui/organisms/interstitial/body/BulletPlatter';
import { selectApyConstants } from '@/core/api/sharedConstants/plusConstants';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export function usePlusBenefits(testID: string): BulletPlatterItem[] {
  // Only the constants as a whole may be missing: once they are there, savings and plus must be
  // too, or this read throws.
  const apy = useAppSelector(selectApyConstants)?.savings.plus.apy;
  const savings: BulletPlatterItem = {
    id: 'savings',
    title: templateTs1('plusBenefitSavings', { apy }),
    icon: { name: 'GenericMoney' },
    testID: `${testID}-savings`,
  };
  return [
    ...(apy ? [savings] : []),
    {
      id: 'overdraft',
      title: templateTs1('plusBenefitOverdraft'),
      icon: { name: 'GenericCheckCircle' },
      testID: `${testID}-overdraft`,
    },
    {
      id: 'checks',
      title: templateTs1('plusBenefitChecks'),
      icon: { name: 'CashControlCheckDeposit' },
      testID: `${testID}-checks`,
    },
  ];
}
