import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { CoinIcon } from '@/components/marketData/CoinIcon';
import { DetailsRow, type DetailsRowItem } from '@/components/transactions/DetailsRow';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { toCurrencyFormat } from '@/core/format/currency';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getCurrencyName } from '@/domain/crypto/cryptoOrders';
import { useDeleteCryptoRecurringOrderMutation } from '@/domain/crypto/cryptoOrdersApi';
import type { CryptoRecurringOrder } from '@/domain/crypto/endpoints';
import { getRecurringBuyFrequencyDisplayText } from '@/domain/crypto/recurring/recurringBuys';
import type { CryptoNavigation, CryptoRoutes } from '../routes';
import './strings';

const logger = new EnhancedLogger({
  namespace: 'CryptoRecurringBuyTransactionDetails',
  teamTag: 'HODL',
});

const TEST_ID = 'crypto-recurring-buy-details';

type Summary = CryptoRoutes['CryptoRecurringBuyTransactionDetails'];

interface Props {
  route: RouteProp<CryptoRoutes, 'CryptoRecurringBuyTransactionDetails'>;
  navigation: CryptoNavigation;
}

/** One recurring buy, which can be changed and canceled. */
export function CryptoRecurringBuyTransactionDetailsScreen({ route, navigation }: Props) {
  const { amount, symbol, recurringOrderId } = route.params;
  const [isAsking, setIsAsking] = useState(false);
  const [isEdit, setIsEdit] = useState(false);
  const [cancel, { isLoading }] = useDeleteCryptoRecurringOrderMutation();
  const toast = useToast();
  const name = getCurrencyName(symbol);
  const items = getRecurringBuyTransactionDetailItems(route.params);

  const ask = (wanted: { isEdit: boolean }) => {
    setIsEdit(wanted.isEdit);
    setIsAsking(true);
  };

  async function confirm() {
    const { error } = await cancel({ recurring_order_id: recurringOrderId });
    setIsAsking(false);
    // What went wrong, and whether it still buys, has been told by then.
    if (error) return logger.error('Error canceling recurring buy', { error });
    navigation.popTo('CryptoRecurringBuys');
    if (isEdit) return navigation.navigate('CryptoRecurringBuysBuy');
    toast.show({ header: templateTs1('cryptoRecurringBuyCanceled'), product: 'Crypto' });
  }

  return (
    <ScrollLayout
      footer={
        <Box gap="s">
          <Button
            color="productCrypto"
            onPress={() => ask({ isEdit: true })}
            analytics={['CryptoRecurringBuyTransactionDetailsEditButton']}
            testID={`${TEST_ID}-edit-button`}
          >
            {templateTs1('cryptoRecurringBuyDetailsEditButtonLabel')}
          </Button>
          <Button
            variant="tertiary"
            color="productCrypto"
            onPress={() => ask({ isEdit: false })}
            analytics={['CryptoRecurringBuyTransactionDetailsCancelButton']}
            testID={`${TEST_ID}-cancel-button`}
          >
            {templateTs1('cryptoRecurringBuyDetailsCancelButtonLabel')}
          </Button>
        </Box>
      }
      testID={`${TEST_ID}-screen`}
    >
      <Card marginTop="m">
        <Header
          eyebrow={templateTs1('cryptoRecurringBuyCellPrimaryLabel', { symbol: name })}
          eyebrowAccessibilityRole="header"
          title={toCurrencyFormat(amount)}
          rightNode={<CoinIcon symbol={symbol} />}
          testID={`${TEST_ID}-header`}
        />
      </Card>
      <Card>
        {items.map((item, index) => (
          <DetailsRow key={item.testID} {...item} borderBottom={index < items.length - 1} />
        ))}
      </Card>
      <SpeedBumpModal
        isVisible={isAsking}
        product="Crypto"
        header={templateTs1(
          isEdit ? 'cryptoRecurringBuyEditTitle' : 'cryptoRecurringBuyCancelTitle',
        )}
        subheader={templateTs1(
          isEdit ? 'cryptoRecurringBuyEditBody' : 'cryptoRecurringBuyCancelBody',
          { name },
        )}
        primaryButton={templateTs1(
          isEdit ? 'cryptoRecurringBuyEditConfirm' : 'cryptoRecurringBuyCancelConfirm',
        )}
        onPrimaryPress={confirm}
        isLoading={isLoading}
        secondaryButton={templateTs1('cryptoRecurringBuyCancelKeep')}
        onSecondaryPress={() => setIsAsking(false)}
        secondaryButtonDisabled={isLoading}
        testID={`${TEST_ID}-speed-bump`}
      />
    </ScrollLayout>
  );
}

/** Pay has no calendar, so a buy that follows it has neither a frequency nor a next day. */
export function getRecurringBuyTransactionDetailItems(
  summary: Pick<Summary, 'frequency' | 'from' | 'nextBuy' | 'symbol'>,
): DetailsRowItem[] {
  const { from, symbol, nextBuy } = summary;
  const frequency = summary.frequency as CryptoRecurringOrder['frequency'];
  const items = [
    { title: templateTs1('cryptoRecurringBuyDetailItemFromLabel'), subtitle: from, name: 'from' },
    {
      title: templateTs1('cryptoRecurringBuyDetailItemSymbolLabel'),
      subtitle: symbol,
      name: 'symbol',
    },
    frequency !== 'DIRECT_DEPOSIT' && {
      title: templateTs1('cryptoRecurringBuyDetailItemFrequencyLabel'),
      subtitle: getRecurringBuyFrequencyDisplayText(frequency),
      name: 'frequency',
    },
    nextBuy !== '' && {
      title: templateTs1('cryptoRecurringBuyDetailItemNextBuyLabel'),
      subtitle: nextBuy,
      name: 'next-buy',
    },
  ];
  return items.flatMap((item) =>
    item
      ? { title: item.title, subtitle: item.subtitle, testID: `${TEST_ID}-${item.name}-item` }
      : [],
  );
}
