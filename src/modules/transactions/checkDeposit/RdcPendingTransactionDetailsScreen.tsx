import type { StaticScreenProps } from '@react-navigation/native';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { useLoader } from '@/core/loader/useLoader';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingRdcCheckStatusQuery } from '@/domain/banking/endpoints/bankingApi';
import { TransactionDetailsLayout } from '../details/TransactionDetailsLayout';
import type { TransactionsRoutes } from '../routes';
import { RdcPendingHeader } from './RdcPendingHeader';
import { RdcTransactionDetails } from './RdcTransactionDetails';

type Props = StaticScreenProps<TransactionsRoutes['RdcPendingTransactionDetails']>;

/** A check that is still under review, and so has no transaction of its own yet. */
export function RdcPendingTransactionDetailsScreen({ route }: Props) {
  const {
    currentData: rdc,
    isFetching,
    refetch,
  } = useGetBankingRdcCheckStatusQuery(
    { receiptNumber: route.params.receiptNumber, userId: useAppSelector(selectUserId) },
    { refetchOnMountOrArgChange: true },
  );
  useLoader({ isLoading: isFetching && !rdc, variant: 'opaque' });
  return (
    <TransactionDetailsLayout hasFailed={!rdc && !isFetching} onRetry={refetch}>
      {rdc && (
        <>
          <RdcPendingHeader rdc={rdc} />
          <Spacer vertical="m" />
          <RdcTransactionDetails rdc={rdc} isPending />
        </>
      )}
    </TransactionDetailsLayout>
  );
}
