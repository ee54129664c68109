import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Header } from 'vantu-ui/molecules/Header';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { RdcCheckStatus } from '@/domain/banking/endpoints/checkDepositTypes';
import { toTransactionAmount } from '@/domain/transactions/rules/transactionFormats';
import '@/domain/transfers/texts/accountStrings';
import '@/components/checkDeposit/strings';

function amountOf({ status, original_amount, approved_amount = 0 }: RdcCheckStatus): number {
  if (['SUBMITTED', 'REVIEW_STARTED', 'DECLINED'].includes(status)) return original_amount;
  return ['APPROVED', 'TRANSACTION_COMPLETED'].includes(status) ? approved_amount : 0;
}

/** What a check under review is worth, as far as the review has come. */
export function RdcPendingHeader({ rdc }: { rdc: RdcCheckStatus }) {
  const isDeclined = rdc.status === 'DECLINED';
  const isCompleted = rdc.status === 'TRANSACTION_COMPLETED';
  const waitingColor = isDeclined ? 'contentTertiary' : 'contentSecondary';
  return (
    <Box marginHorizontal="s">
      <Header
        eyebrow={templateTs1('remoteCheckDepositHeader')}
        title={toTransactionAmount(amountOf(rdc), false)}
        eyebrowAccessibilityRole="header"
        titleLineThrough={isDeclined}
        subheader={isDeclined ? undefined : templateTs1('pending')}
        rightNode={
          <CircleWell color={isCompleted ? 'accentA' : 'backgroundTertiary'}>
            <VANTUIcon
              name="MoneyMovementMoneyIn"
              size="l"
              color={isCompleted ? 'accentAExtraDark' : waitingColor}
            />
          </CircleWell>
        }
        testID="rdc-header"
      />
    </Box>
  );
}
