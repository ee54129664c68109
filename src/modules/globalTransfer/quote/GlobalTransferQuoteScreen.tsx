import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import CurrencyAmountInput from 'vantu-ui/molecules/currency/CurrencyAmountInput';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { FactCell } from '@/components/FactCell';
import { AddMoneyInstead } from '@/components/keypad/AddMoneyInstead';
import { QuestionPage } from '@/components/QuestionPage';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import { toCurrencyFormat } from '@/core/format/currency';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { GlobalTransferServiceOption } from '@/domain/globalTransfer/endpoints';
import { useGetUserGlobalTransferSendLimitsQuery } from '@/domain/globalTransfer/globalTransferApi';
import { rateTextsOf } from '@/domain/globalTransfer/money';
import {
  makeExchangeOptionReceiveOptionHeaderLabel,
  makeReadableServiceOptionDisplayName,
  makeReadableServiceOptionLabel,
} from '@/domain/globalTransfer/serviceOptions';
import { runGlobalTransferRules } from '@/domain/transfers/rules/globalTransferRules';
import { explainEmptyAccount } from '@/domain/transfers/texts/resultTexts';
import { nameArrival } from '../nameArrival';
import { ReceiveFeeCell } from '../ReceiveFeeCell';
import type { GlobalTransferNavigation, TransferStart } from '../routes';
import { useSendingPocket } from '../useSendingPocket';
import { useTransferHeader } from '../useTransferHeader';
import { GlobalTransferFeeDiscountText } from './GlobalTransferFeeDiscountText';
import {
  DeliveryMethodsActionSheet,
  MultipleCurrencyOptionsActionSheet,
  ReceiveOptionsActionSheet,
} from './OfferSheets';
import { useQuote } from './useQuote';
import '../strings';

const TEST_ID = 'global-transfer-quote-screen';

/** What is sent, what arrives, when, and what it costs. */
export function GlobalTransferQuoteScreen({
  route: { params: start },
}: StaticScreenProps<TransferStart>) {
  const { destination, receiver } = start;
  const { navigate } = useNavigation<GlobalTransferNavigation>();
  const userId = useAppSelector(selectUserId);
  const { pocket, ...account } = useSendingPocket();
  const limits = useGetUserGlobalTransferSendLimitsQuery({ userId });
  const quote = useQuote(start);
  const { offer, offers, currency } = quote;
  const currencies = destination.receive_currencies ?? [];
  const deliverySheet = useSheet();
  const receiveSheet = useSheet();
  const currencySheet = useSheet();
  useTransferHeader(destination);

  const rules =
    offer &&
    pocket &&
    runGlobalTransferRules({
      transferAccount: pocket,
      transferSendAmount: offer.send_amount.amount.value,
      transferReceiveAmount: offer.receive_amount.amount.value,
      transferAmountTotal: offer.send_amount.total.value,
      transferLimits: limits.currentData,
      quoteBy: quote.quoteBy,
    });
  const refusal = rules && !rules.allow && rules.display ? rules.reason : undefined;
  const emptyAccountText = explainEmptyAccount(pocket);
  const alike = offers.filter(
    ({ service_option_category_name }) =>
      service_option_category_name === offer?.service_option_category_name,
  );
  return (
    <QuestionPage
      title={templateTs1('globalTransferQuoteTitle')}
      footer={
        <AddMoneyInstead payer={emptyAccountText ? pocket : undefined}>
          <Button
            color="productCash"
            disabled={!offer || !rules?.allow}
            onPress={() => {
              if (offer) {
                navigate('GlobalTransferReceiverInfoIntakeScreen', {
                  destination,
                  offer,
                  receiver,
                });
              }
            }}
            analytics={['GlobalTransferQuoteContinueButton']}
            testID={`${TEST_ID}-continue-button`}
          >
            {templateTs1('continue')}
          </Button>
        </AddMoneyInstead>
      }
      testID={TEST_ID}
    >
      <Box gap="s">
        <CurrencyAmountInput
          label={templateTs1('globalTransferYouSendLabel')}
          value={quote.sendAmount}
          onChangeText={(value) => quote.type('SEND_AMOUNT', value)}
          errorText={emptyAccountText ?? refusal}
          tooltipText={
            pocket &&
            templateTs1('globalTransferFromPocketText', {
              pocketName: pocket.name,
              balance: toCurrencyFormat(pocket.availableBalance),
            })
          }
          selectTextOnFocus
          product="Cash"
          testID={`${TEST_ID}-send-amount`}
        />
        <CurrencyAmountInput
          label={templateTs1('globalTransferTheyReceiveLabel')}
          value={quote.receiveAmount}
          prefix=""
          suffix={` ${currency}`}
          onChangeText={(value) => quote.type('RECEIVE_AMOUNT', value)}
          dangerouslyHideTooltip
          selectTextOnFocus
          product="Cash"
          testID={`${TEST_ID}-receive-amount`}
        />
        {offer ? (
          <Text
            variant="title-xs-regular"
            color="contentTertiary"
            textAlign="right"
            testID={`${TEST_ID}-rate-conversion`}
          >
            <Text color="contentTertiary">
              {`${templateTs1('globalTransferQuoteConversion', rateTextsOf(offer))}${offer.receive_amount.fx_rate_estimated ? '*' : ''}`}
            </Text>
            {currencies.length > 1 ? (
              <>
                {' | '}
                <InlineLink
                  color="contentTertiary"
                  onPress={currencySheet.openSheet}
                  analytics={['GlobalTransferQuoteChangeCurrency']}
                  testID={`${TEST_ID}-change-currency-pressable-text`}
                >
                  {templateTs1('globalTransferQuoteChangeCurrencyLabel')}
                </InlineLink>
              </>
            ) : null}
          </Text>
        ) : null}
      </Box>
      {account.hasFailed ? (
        <LoadFailedCard
          title={templateTs1('globalTransferPocketFailedTitle')}
          testID={`${TEST_ID}-pocket-load-failed`}
        />
      ) : null}
      <Box marginTop="m" aria-live="polite">
        {offer ? (
          <OfferCard
            offer={offer}
            onDeliveryPress={deliverySheet.openSheet}
            onReceiveOptionPress={alike.length > 1 ? receiveSheet.openSheet : undefined}
          />
        ) : null}
        {quote.isPending ? <TransactionDetailsListSkeleton /> : null}
        {quote.hasFailed ? (
          <LoadFailedCard
            title={templateTs1('globalTransferQuoteFailedTitle')}
            testID={`${TEST_ID}-load-failed`}
          />
        ) : null}
        {quote.isPending || quote.hasFailed || offer ? null : (
          <Text variant="body-s-regular" color="contentSecondary" textAlign="center">
            {templateTs1('globalTransferNoOfferText')}
          </Text>
        )}
        <Text variant="title-xs-regular" color="contentTertiary" textAlign="center" marginTop="m">
          <InlineLink
            color="contentTertiary"
            onPress={() => navigate('GlobalTransferComplianceDisclosureScreen')}
            analytics={['GlobalTransferQuoteDisclosureLink']}
            testID={`${TEST_ID}-disclosure`}
          >
            {templateTs1('globalTransferQuoteDisclosureLink')}
          </InlineLink>
        </Text>
      </Box>
      <DeliveryMethodsActionSheet
        offers={offers}
        selected={offer}
        onChoose={quote.choose}
        actionSheetRef={deliverySheet.actionSheetRef}
        testID="global-transfer-delivery-methods"
      />
      <ReceiveOptionsActionSheet
        title={makeExchangeOptionReceiveOptionHeaderLabel(offer?.service_option_code)}
        offers={alike}
        selected={offer}
        onChoose={quote.choose}
        actionSheetRef={receiveSheet.actionSheetRef}
        testID="global-transfer-receive-options"
      />
      <MultipleCurrencyOptionsActionSheet
        currencies={currencies}
        selected={currency}
        onChoose={quote.changeCurrency}
        actionSheetRef={currencySheet.actionSheetRef}
        testID="global-transfer-currencies"
      />
    </QuestionPage>
  );
}

interface OfferCardProps {
  offer: GlobalTransferServiceOption;
  onDeliveryPress: () => void;
  /** Absent where nobody else pays out in this way. */
  onReceiveOptionPress?: () => void;
}

const OfferCard = ({ offer, onDeliveryPress, onReceiveOptionPress }: OfferCardProps) => (
  <Card testID={`${TEST_ID}-offer`}>
    <FactCell
      label={templateTs1('globalTransferDeliveryRow')}
      value={makeReadableServiceOptionLabel(offer.service_option_code) ?? ''}
      onPress={onDeliveryPress}
      analytics={['GlobalTransferQuoteDeliveryMethod']}
      testID={`${TEST_ID}-delivery-method`}
    />
    <FactCell
      label={makeExchangeOptionReceiveOptionHeaderLabel(offer.service_option_code) ?? ''}
      value={makeReadableServiceOptionDisplayName(offer)}
      onPress={onReceiveOptionPress}
      analytics={['GlobalTransferQuoteReceiveOption']}
      testID={`${TEST_ID}-receive-option`}
    />
    {offer.expected_payout_date ? (
      <FactCell
        label={templateTs1('globalTransferArrivesRow')}
        value={nameArrival(offer.expected_payout_date)}
      />
    ) : null}
    <SmallCell
      leftColumnPrimaryLabel={{
        text: templateTs1('globalTransferFeeRow') ?? '',
        color: 'contentSecondary',
      }}
      RightColumnPrimary={
        <GlobalTransferFeeDiscountText isLabelled offer={offer} testID={`${TEST_ID}-fee-text`} />
      }
      chevron={false}
      borderBottom
    />
    <ReceiveFeeCell offer={offer} />
    <FactCell
      label={templateTs1('globalTransferTotalRow')}
      value={toCurrencyFormat(offer.send_amount.total.value)}
      isLast
      testID={`${TEST_ID}-total`}
    />
  </Card>
);
