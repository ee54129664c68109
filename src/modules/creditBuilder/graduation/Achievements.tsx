import type { IconName } from 'vantu-ui/icons/icons';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/body/BulletPlatter';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const item = (name: IconName, title: string) => ({
  id: name,
  testID: `credit-builder-graduation-${name}`,
  title,
  icon: { name },
});

/** An account that is paid out or closed may have no figures left to tell. */
export function Achievements({ saved, installments }: { saved?: number; installments?: number }) {
  const amount = safeToCurrencyFormat({ value: saved });
  const payments = installments
    ? templateTs1('creditBuilderGraduationPayments', { count: installments })
    : templateTs1('creditBuilderGraduationEveryPayment');
  return (
    <BulletPlatter
      items={[
        item('CreditBuilderCalendar', payments),
        item('CreditBuilderIncrease', templateTs1('creditBuilderGraduationHistory')),
        ...(saved
          ? [item('GenericSavings', templateTs1('creditBuilderGraduationSaved', { amount }))]
          : []),
      ]}
      testID="credit-builder-graduation-achievements"
    />
  );
}
