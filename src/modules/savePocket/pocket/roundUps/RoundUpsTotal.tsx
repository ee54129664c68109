import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell, RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { Header } from 'vantu-ui/molecules/Header';
import { toCurrencyFormat } from '@/core/format/currency';

interface RoundUpsTotalProps {
  eyebrow: string;
  /** Absent while it loads. */
  total?: number;
  testID: string;
}

/** How much the spare change comes to. */
export function RoundUpsTotal({ eyebrow, total, testID }: RoundUpsTotalProps) {
  const isLoading = total === undefined;
  return (
    <Header
      eyebrow={eyebrow}
      title={isLoading ? undefined : toCurrencyFormat(total)}
      skeleton={isLoading}
      rightNode={
        isLoading ? (
          <RoundSkeleton size="filter_button" testID={`${testID}-badge-skeleton`} />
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
      testID={testID}
    />
  );
}
