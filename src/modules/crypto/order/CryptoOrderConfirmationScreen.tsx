import { useHeaderHeight } from '@react-navigation/elements';
import type { RouteProp } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getCurrencyName } from '@/domain/crypto/cryptoOrders';
import { CRYPTO_RECURRING_BUY_FREQUENCIES_FOR_SUCCESS_SCREEN } from '@/domain/crypto/recurring/recurringBuys';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import type { CryptoNavigation, CryptoRoutes } from '../routes';
import './strings';

type Ending = CryptoRoutes['CryptoOrderConfirmation'];

interface CryptoOrderConfirmationScreenProps {
  navigation: CryptoNavigation;
  route: RouteProp<CryptoRoutes, 'CryptoOrderConfirmation'>;
}

const TEST_ID = 'crypto-buy-confirmation-screen';

/** Says what was bought or sold, or that it is on its way. */
export function CryptoOrderConfirmationScreen(props: CryptoOrderConfirmationScreenProps) {
  const { navigation, route } = props;
  const { symbol, isRecurringBuy, fromRecurringBuysSettings } = route.params;
  const openRecurringBuys = () => navigation.popTo('CryptoRecurringBuysBuy');
  return (
    <Confirmation
      icon="GenericCheckCircle"
      product="Crypto"
      headerHeight={useHeaderHeight()}
      {...getOrderEndingTexts(route.params)}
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

export function getOrderEndingTexts(ending: Ending): { title: string; subtitle?: string } {
  const { amount, isSell, isPending, isRecurringBuy, frequency, startingDateText } = ending;
  const symbol = getCurrencyName(ending.symbol);
  if (isRecurringBuy) {
    return {
      title: templateTs1('cryptoRecurringBuySuccessScreenTitle'),
      subtitle:
        frequency && startingDateText
          ? templateTs1('cryptoRecurringBuySuccessScreenSubtitle', {
              amount: toCurrencyFormat(amount, hasCents(amount)),
              symbol,
              frequency: CRYPTO_RECURRING_BUY_FREQUENCIES_FOR_SUCCESS_SCREEN[frequency],
              startDate: startingDateText,
            })
          : undefined,
    };
  }
  if (isPending) return { title: templateTs1('cryptoOrderPendingConfirmationLabel') };
  return {
    title: templateTs1(isSell ? 'cryptoSoldConfirmationLabel' : 'cryptoBoughtConfirmationLabel', {
      amount: toCurrencyFormat(amount),
      symbol,
    }),
  };
}
