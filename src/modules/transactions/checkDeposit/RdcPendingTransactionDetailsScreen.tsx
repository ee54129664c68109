import type { StaticScreenProps } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Header } from 'vantu-ui/molecules/Header';
import { useLoader } from '@/core/loader/useLoader';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingRdcCheckStatusQuery } from '@/domain/banking/bankingApi';
import type { RdcCheckStatus } from '@/domain/transactions/endpoints';
import { toTransactionAmount } from '@/domain/transactions/transactionFormats';
import { TransactionDetailsLayout } from '../details/TransactionDetailsLayout';
import type { TransactionsRoutes } from '../routes';
import { RdcTransactionDetails } from './RdcTransactionDetails';
import '@/domain/transfers/texts/strings';
import './strings';

type Props = StaticScreenProps<TransactionsRoutes['RdcPendingTransactionDetails']>;

/** A check that is still under review, and so has no transaction of its own yet. */
export function RdcPendingTransactionDetailsScreen({ route }: Props) {
  const query = useGetBankingRdcCheckStatusQuery(
    { receiptNumber: route.params.receiptNumber, userId: useAppSelector(selectUserId) },
    { refetchOnMountOrArgChange: true },
  );
  useLoader({ isLoading: query.isFetching && !query.currentData, variant: 'opaque' });
  return (
    <TransactionDetailsLayout query={query}>
      {(rdc) => (
        <>
          <RdcPendingHeader rdc={rdc} />
          <Spacer vertical="m" />
          <RdcTransactionDetails rdc={rdc} isPending />
        </>
      )}
    </TransactionDetailsLayout>
  );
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

function amountOf({ status, original_amount, approved_amount = 0 }: RdcCheckStatus): number {
  if (['SUBMITTED', 'REVIEW_STARTED', 'DECLINED'].includes(status)) return original_amount;
  return ['APPROVED', 'TRANSACTION_COMPLETED'].includes(status) ? approved_amount : 0;
}
