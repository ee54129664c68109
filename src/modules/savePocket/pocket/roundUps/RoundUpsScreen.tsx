/*
 * Stacks the total, a card with the switch, and the latest round-ups. The total and the list each
 * run their own query, so one can fail or still load while the other shows; the screen itself
 * passes no data between them.
 */
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ToggleRoundUpsCell } from '@/components/roundUps/ToggleRoundUpsCell';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { userCanCardRoundup } from '@/domain/bankingUser/bankingFeatureSelectors';
import '../strings';
import { RoundUpsTotal } from './RoundUpsTotal';
import { VantuUpsTransactionsSnapshot } from './VantuUpsTransactionsSnapshot';

/** The spare change of card purchases: what it comes to, whether it is saved, and when it was. */
export function RoundUpsScreen() {
  // Governs the switch alone: without it, the total and the past round-ups still show.
  const canRoundUp = useAppSelector(userCanCardRoundup);
  return (
    <ScrollLayout testID="round-ups-screen">
      <Spacer vertical="s" />
      <RoundUpsTotal eyebrow={templateTs1('roundUpsHeader')} testID="round-ups" />
      {canRoundUp ? (
        <Card marginTop="m">
          <ToggleRoundUpsCell />
        </Card>
      ) : null}
      <VantuUpsTransactionsSnapshot />
    </ScrollLayout>
  );
}
