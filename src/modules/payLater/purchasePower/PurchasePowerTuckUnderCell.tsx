import { Box } from 'vantu-ui/atoms/Box';
import { TuckUnder } from 'vantu-ui/molecules/cards/TuckUnder';
import type { SpacingKey } from 'vantu-ui/theme/spacing';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import './strings';

interface PurchasePowerTuckUnderCellProps {
  /** Dollars. */
  purchasePowerAmount: number;
  onPress?: () => void;
  marginHorizontal?: SpacingKey;
  marginBottom?: SpacingKey;
}

/** How much the customer can still buy and pay later. */
export function PurchasePowerTuckUnderCell(props: PurchasePowerTuckUnderCellProps) {
  const { purchasePowerAmount, onPress, marginHorizontal = 'l', marginBottom = 'none' } = props;
  return (
    <Box marginHorizontal={marginHorizontal} marginBottom={marginBottom}>
      <TuckUnder
        header={templateTs1('payLaterPurchasePowerTuckUnderHeader', {
          purchasePowerAmount: toCurrencyFormat(purchasePowerAmount, hasCents(purchasePowerAmount)),
        })}
        multilinePrimaryLabel
        icon="ProductPayLater"
        product="Loans"
        onPress={onPress}
        analytics={['PayLaterPurchasePowerTuckUnderCell']}
        testID="pay-later-purchase-power-tuck-under-cell"
      />
    </Box>
  );
}
