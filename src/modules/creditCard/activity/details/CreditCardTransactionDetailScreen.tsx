import { type RouteProp, useNavigation } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { MerchantDetails } from '@/components/transactions/MerchantDetails';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import type { Reading } from '@/core/api/reading';
import { Loaded } from '@/core/layout/Loaded';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectCreditCardSelectedTransaction } from '@/domain/creditCard/creditCardSlice';
import type {
  CreditCardMerchantLocation,
  CreditCardTransaction,
} from '@/domain/creditCard/endpoints';
import { useSearchCreditCardTransactions } from '@/domain/creditCard/useSearchCreditCardTransactions';
import type { CreditCardRoutes } from '../../routes';
import { CancelPaymentButton } from './CancelPaymentButton';
import { DetailsSection, HeaderSection, PendingSection } from './sections';
import './strings';

const chatLogger = baseLogger.extend('Support chat');

type Props = { route: RouteProp<CreditCardRoutes, 'CreditCardTransactionDetail'> };

const TEST_ID = 'credit-card-transaction-details';

/** All that is known of one transaction, and what can be done about it. */
export function CreditCardTransactionDetailScreen({ route }: Props) {
  const { query, retry } = useShownTransaction(route.params?.transactionId);
  return (
    <ScrollLayout testID={TEST_ID}>
      <Loaded
        query={query}
        skeleton={<TransactionDetailsListSkeleton testID={`${TEST_ID}-skeleton`} />}
        failedTitle={templateTs1('creditCardTransactionLoadFailed')}
        failedTestID={`${TEST_ID}-failed`}
        mayBeGone
        onRetry={retry}
      >
        {(transaction) => (
          <>
            <HeaderSection transaction={transaction} testID={`${TEST_ID}-header`} />
            <PendingSection transaction={transaction} testID={`${TEST_ID}-pending`} />
            <DetailsSection transaction={transaction} testID={`${TEST_ID}-list`} />
            <MerchantDetails
              posGeo={locationToPosGeo(transaction.location)}
              merchantName={transaction.client_display.title}
            />
            {transaction.type === 'PAYMENT' && transaction.is_cancelable ? (
              <CancelPaymentButton payment={transaction} testID={`${TEST_ID}-cancel`} />
            ) : null}
            <ChatAboutTransactionButton transaction={transaction} />
          </>
        )}
      </Loaded>
    </ScrollLayout>
  );
}

function locationToPosGeo(location?: CreditCardMerchantLocation) {
  if (!location) return undefined;
  const { address_line_1: address1, ...place } = location;
  return { address1, ...place };
}

function ChatAboutTransactionButton({ transaction }: { transaction: CreditCardTransaction }) {
  const { navigate } = useNavigation();
  const { amount, transaction_date, client_display } = transaction;
  const params = {
    origin: 'CREDIT_CARD_TRANSACTION_DETAILS',
    productType: 'CREDIT_CARD',
    creditCardChatReason: {
      transaction: { amount, transaction_date },
      merchantName: client_display.title,
    },
  } as const;
  const openChat = () => {
    chatLogger.info('onPress Navigate to Chat, transaction: ', { amount, transaction_date });
    navigate('Profile', { screen: 'SupportChat', params });
  };
  return (
    <Button
      variant="tertiary"
      color="productCreditCard"
      onPress={openChat}
      analytics={['CreditCardTransactionChat']}
      testID={`${TEST_ID}-chat-button`}
    >
      {templateTs1('creditCardTransactionChat')}
    </Button>
  );
}

/** The transaction that was pressed, or the one that a link names, which is looked for first. */
function useShownTransaction(id?: string) {
  const selected = useAppSelector(selectCreditCardSelectedTransaction);
  const isSelected = !id || selected?.transaction_id === id;
  const all = useSearchCreditCardTransactions({}, { skip: isSelected, soughtId: id });
  const found = all.transactions.find(({ transaction_id }) => transaction_id === id);
  const query: Reading<CreditCardTransaction> = {
    currentData: isSelected ? selected : found,
    // One that was bought just now is yet to join those from before.
    isFetching: !isSelected && (all.isLoading || all.isFetching),
    // Where all could be read, it isn't among them.
    error: all.hasFailed ? all.error : { status: 404 },
  };
  // The message about a purchase may come before the card's bank lists it.
  return { query, retry: all.isUninitialized ? undefined : all.retry };
}
