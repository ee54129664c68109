/*
 * Shows the round-ups total on a card, through three stages that Loaded picks from the query: a
 * skeleton, a failure with its own title, or the amount. The skeleton and the finished card are
 * the same TotalCard, so the layout holds still when the amount arrives.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell, RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { toCurrencyFormat } from '@/core/format/currency';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';
import { useRoundUpsTotal } from './useRoundUpsTotal';

interface RoundUpsTotalProps {
  eyebrow: string;
  /**
   * Given where the card leads somewhere; the skeleton overrides it with undefined, so nothing can
   * be pressed before the total is there.
   */
  onPress?: () => void;
  testID: string;
}

/** How much the spare change comes to. */
export const RoundUpsTotal = (props: RoundUpsTotalProps) => (
  <Loaded
    query={useRoundUpsTotal()}
    skeleton={<TotalCard {...props} onPress={undefined} />}
    failedTitle={templateTs1('roundUpsLoadFailed')}
    failedTestID={`${props.testID}-failed`}
  >
    {(total) => <TotalCard {...props} total={total} />}
  </Loaded>
);

function TotalCard({ eyebrow, total, onPress, testID }: RoundUpsTotalProps & { total?: number }) {
  // Only undefined counts as loading. A total of 0 is a real amount and is shown as such.
  const isLoading = total === undefined;
  return (
    <Card onPress={onPress} analytics={['SavePocketRoundUps']} testID={testID}>
      <Header
        eyebrow={eyebrow}
        title={isLoading ? undefined : toCurrencyFormat(total)}
        skeleton={isLoading}
        rightNode={
          isLoading ? (
            <RoundSkeleton size="filter_button" testID={`${testID}-total-badge-skeleton`} />
          ) : (
            <CircleWell
              size="filter_button"
              color="productRoundUpsDark"
              border={{ borderColor: 'productRoundUpsPrimaryAlpha' }}
              borderWidth={1}
            >
              <VANTUIcon name="MoneyMovementRoundUp" size="l" product="RoundUps" />
            </CircleWell>
          )
        }
        testID={`${testID}-total`}
      />
    </Card>
  );
}
