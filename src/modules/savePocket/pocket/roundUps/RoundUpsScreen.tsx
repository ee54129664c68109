import { Card } from 'vantu-ui/molecules/cards/Card';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ToggleRoundUpsCell } from '@/components/roundUps/ToggleRoundUpsCell';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { userCanCardRoundup } from '@/domain/bankingUser/bankingFeatureSelectors';
import '../strings';
import { RoundUpsTotal } from './RoundUpsTotal';
import { useRoundUpsTotal } from './useRoundUpsTotal';
import { VantuUpsTransactionsSnapshot } from './VantuUpsTransactionsSnapshot';

/** The spare change of card purchases: what it comes to, whether it is saved, and when it was. */
export function RoundUpsScreen() {
  const { total, hasFailed } = useRoundUpsTotal();
  const canRoundUp = useAppSelector(userCanCardRoundup);
  return (
    <ScrollLayout testID="round-ups-screen">
      {hasFailed ? (
        <LoadFailedCard title={templateTs1('roundUpsLoadFailed')} testID="round-ups-failed" />
      ) : (
        <Card marginTop="s">
          <RoundUpsTotal
            eyebrow={templateTs1('roundUpsHeader')}
            total={total}
            testID="round-ups-total"
          />
        </Card>
      )}
      {canRoundUp ? (
        <Card marginTop="m">
          <ToggleRoundUpsCell />
        </Card>
      ) : null}
      <VantuUpsTransactionsSnapshot />
    </ScrollLayout>
  );
}
