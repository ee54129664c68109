import type { RouteProp } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getCurrencyName } from '@/domain/crypto/cryptoOrders';
import { useGetCryptoOrderQuery } from '@/domain/crypto/cryptoOrdersApi';
import { CRYPTO_RECURRING_BUY_FREQUENCIES_FOR_SUCCESS_SCREEN } from '@/domain/crypto/recurring/recurringBuys';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import { explainCalledOff } from '@/domain/transfers/execution/createPaymentDesk';
import { useOrderPolling } from '@/domain/transfers/execution/useOrderPolling';
import type { CryptoNavigation, CryptoRoutes } from '../routes';
import './strings';

type Ending = CryptoRoutes['CryptoOrderConfirmation'];

interface CryptoOrderConfirmationScreenProps {
  navigation: CryptoNavigation;
  route: RouteProp<CryptoRoutes, 'CryptoOrderConfirmation'>;
}

const TEST_ID = 'crypto-buy-confirmation-screen';

/** Says what was bought or sold, or that it is on its way, and then what became of it. */
export function CryptoOrderConfirmationScreen(props: CryptoOrderConfirmationScreenProps) {
  const { navigation, route } = props;
  const { symbol, isRecurringBuy, fromRecurringBuysSettings } = route.params;
  const openRecurringBuys = () => navigation.popTo('CryptoRecurringBuysBuy');
  const status = useOrderStatus(route.params);
  const { title, subtitle } = getOrderEndingTexts(route.params, status);
  return (
    <Confirmation
      // What becomes of it meanwhile is heard, too.
      key={title}
      icon={status === 'CANCELED' ? 'GenericWarningTriangle' : 'GenericCheckCircle'}
      product="Crypto"
      title={title}
      subtitle={subtitle}
      footer={
        <>
          <Button
            color="productCrypto"
            onPress={
              fromRecurringBuysSettings
                ? openRecurringBuys
                : () => navigation.popTo('CryptoDetails', { symbol })
            }
            analytics={['CryptoOrderSuccessScreenDoneButton']}
            testID={TEST_ID}
          >
            {templateTs1('done')}
          </Button>
          {isRecurringBuy && !fromRecurringBuysSettings ? (
            <Button
              variant="tertiary"
              color="productCrypto"
              onPress={openRecurringBuys}
              analytics={['CryptoOrderSuccessScreenRecurringBuySettingsButton']}
              testID={TEST_ID}
            >
              {templateTs1('cryptoRecurringBuySuccessScreenSettingButtonLabel')}
            </Button>
          ) : null}
        </>
      }
      testID={TEST_ID}
    />
  );
}

/** As it is now, for which an order that is on its way is asked for again and again. */
function useOrderStatus({ orderId, isPending }: Ending): string {
  const { polling, sayWhether } = useOrderPolling('crypto-order');
  const { currentData } = useGetCryptoOrderQuery(
    isPending && orderId ? { order_id: orderId } : skipToken,
    { ...polling, refetchOnMountOrArgChange: true },
  );
  const status = currentData?.status ?? (isPending ? 'IN_PROGRESS' : 'COMPLETED');
  sayWhether(orderId !== undefined && status === 'IN_PROGRESS');
  return status;
}

function getOrderEndingTexts(ending: Ending, status: string): { title: string; subtitle?: string } {
  const { amount, isSell, isRecurringBuy, frequency, startingDateText, cardPaid } = ending;
  const symbol = getCurrencyName(ending.symbol);
  const repeats =
    isRecurringBuy && frequency && startingDateText
      ? templateTs1('cryptoRecurringBuySuccessScreenSubtitle', {
          amount: toCurrencyFormat(amount, hasCents(amount)),
          symbol,
          frequency: CRYPTO_RECURRING_BUY_FREQUENCIES_FOR_SUCCESS_SCREEN[frequency],
          startDate: startingDateText,
        })
      : undefined;
  if (status === 'CANCELED') {
    const { headerText, subheaderText } = explainCalledOff('canceled', cardPaid);
    // Those that are to follow aren't canceled with it.
    return { title: headerText, subtitle: [subheaderText, repeats].filter(Boolean).join(' ') };
  }
  if (isRecurringBuy) {
    return { title: templateTs1('cryptoRecurringBuySuccessScreenTitle'), subtitle: repeats };
  }
  if (status === 'IN_PROGRESS') {
    return { title: templateTs1('cryptoOrderPendingConfirmationLabel') };
  }
  return {
    title: templateTs1(isSell ? 'cryptoSoldConfirmationLabel' : 'cryptoBoughtConfirmationLabel', {
      amount: toCurrencyFormat(amount),
      symbol,
    }),
  };
}
