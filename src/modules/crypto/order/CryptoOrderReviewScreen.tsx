/*
 * Shows a quoted order for confirmation and keeps its price current while the customer decides.
 * The route's params only seed the review state. A later quote, from the refresh hook or after the
 * card's bank allowed less, is merged into it by takeQuote, and the totals, the next quote request
 * and the order are read from there. Confirming hands the review, the card and the recurring plan
 * to usePlaceCryptoOrder, which leads to the confirmation page or, on failure, to a request for a
 * new price. Refreshing pauses while an order is being placed, so the price agreed to doesn't
 * change meanwhile.
 */
import { type RouteProp, useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { PartialAuthModal } from '@/components/assetTransfer/PartialAuthModal';
import { FactCell } from '@/components/FactCell';
import { CryptoHeader } from '@/components/marketData/AssetGraph';
import { isErrorOfType } from '@/core/api/apiErrorPredicates';
import { currentDate } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { toCurrencyFormat } from '@/core/format/currency';
import { openInstead } from '@/core/navigation/openInstead';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { selectErrorModal } from '@/core/store/slices/appSelectors';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getCurrencyName } from '@/domain/crypto/cryptoOrders';
import { cryptoOrdersApi } from '@/domain/crypto/cryptoOrdersApi';
import type { CryptoQuote } from '@/domain/crypto/endpoints';
import {
  type CryptoOrderReviewParams,
  fitInto,
  toRenewalRequest,
  toReviewParams,
} from '@/domain/crypto/orderReview';
import {
  DEFAULT_RECURRING_BUY_FREQUENCY,
  getCryptoRecurringBuyStartDate,
  getFirstRepeat,
} from '@/domain/crypto/recurring/recurringBuys';
import { selectAssetTransferFundingAccounts } from '@/domain/transfers/accounts/pocketAccountLists';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { getAccountName } from '@/domain/transfers/texts/accountTexts';
import type { CryptoNavigation, CryptoRoutes } from '../routes';
import { QuoteExpiryModal } from './QuoteExpiryModal';
import { type RecurringBuy, RecurringBuyChoice } from './recurring/RecurringBuyChoice';
import { useCryptoQuoteRefresh } from './useCryptoQuoteRefresh';
import { usePlaceCryptoOrder } from './usePlaceCryptoOrder';
import './strings';

interface CryptoOrderReviewScreenProps {
  navigation: CryptoNavigation;
  route: RouteProp<CryptoRoutes, 'CryptoOrderReview'>;
}

/**
 * Made once, outside the component, so that useAppSelector gets the same selector at each render.
 */
const selectModal = selectErrorModal();

/** Whoever went back to these from what they bought could buy it a second time. */
const ORDER_PAGES: (keyof CryptoRoutes)[] = ['CryptoAmountScreen', 'CryptoOrderReview'];

/** What an order costs and brings at this moment, to be confirmed. */
export function CryptoOrderReviewScreen({ navigation, route }: CryptoOrderReviewScreenProps) {
  const { dispatch } = useAppStore();
  const userId = useAppSelector(selectUserId);
  const accounts = useAppSelector(selectAssetTransferFundingAccounts(userId));
  const [review, setReview] = useState<CryptoOrderReviewParams>(route.params);
  const { isSell, symbol, totalCost, subTotalAmount, debitCardFundingId } = review;
  // The flag may be absent from the params, so only a plain true turns the switch on from the
  // start.
  const [recurring, setRecurring] = useState<RecurringBuy>({
    isOn: review.fromRecurringBuysSettings === true,
    frequency: DEFAULT_RECURRING_BUY_FREQUENCY,
    start: currentDate(),
  });
  // A sale shows no switch, yet isOn may start as true from the route's flag, so sales are ruled
  // out here as well.
  const isRecurring = !isSell && recurring.isOn;
  // Where the card has been removed meanwhile, no pocket pays in its place.
  const account = accounts.find(({ id }) => id === (debitCardFundingId ?? review.accountId));
  // Undefined both where a pocket pays and where the chosen card is no longer listed. The confirm
  // button tells the two apart by debitCardFundingId and is disabled in the second case.
  const card = debitCardFundingId === undefined ? undefined : account;

  // True from the customer's tap on the expiry dialog until a quote is taken. Renewals in the
  // background leave it false, so their failures aren't shown as a refusal.
  const [asksForPrice, setAsksForPrice] = useState(false);
  const takeQuote = (quote: CryptoQuote, changes?: Pick<CryptoOrderReviewParams, 'asked'>) => {
    setAsksForPrice(false);
    // Later spreads win: the quote replaces the fields it brings, and a changed asked comes last.
    // Without changes, the rest of the review stays as it was.
    setReview((before) => ({ ...before, ...toReviewParams(quote, isSell), ...changes }));
  };

  const { place, isBusy, funding } = usePlaceCryptoOrder({
    // The callback's isRecurring tells whether the repeat was really set up. The screen's own
    // tells only that it was wanted, and the two differ where the buy went through but the plan
    // was refused.
    onPlaced({ order, isRecurring: isRecurringBuy }) {
      // Where no order could be read, totalCost serves as the amount and the order counts as
      // pending. A total_amount of -25 is passed on as 25, and a 0 stays 0, since ?? gives way
      // only to null and undefined.
      const params: CryptoRoutes['CryptoOrderConfirmation'] = {
        orderId: order?.order_id,
        cardPaid: funding.getFunded(),
        // Back ends may give it the sign of what left the pocket.
        amount: Math.abs(order?.total_amount ?? totalCost),
        symbol,
        isSell,
        isPending: !order || order.status === 'IN_PROGRESS',
        isRecurringBuy,
        frequency: recurring.frequency,
        startingDateText: getCryptoRecurringBuyStartDate(recurring.start),
        fromRecurringBuysSettings: review.fromRecurringBuysSettings,
      };
      navigation.dispatch(openInstead(ORDER_PAGES, { name: 'CryptoOrderConfirmation', params }));
    },
    // Asks for a new quote at once, with all tries restored. As quote is declared further down,
    // this callback must not be called before the render has got there.
    onFailed: () => quote.resetRefreshAttempts(),
  });
  const { part } = funding;
  /** The bank may allow still less by the next try, and the customer is then asked again. */
  const [acceptedPart, setAcceptedPart] = useState<typeof part>();

  const isFocused = useIsFocused();
  // The request is built from the review at each render. The hook compares requests by their JSON,
  // so a new object with the same content does no harm, while a quote for an amount that has
  // changed since is dropped.
  const quote = useCryptoQuoteRefresh({
    expiresAt: review.expiresAt,
    request: toRenewalRequest(review),
    isActive: isFocused && !isBusy,
    onQuoteRefresh: (renewed) => takeQuote(renewed),
  });
  // Follows the latest renewal only: the hook clears failure as soon as a request succeeds.
  const isTooMuch = isErrorOfType(quote.failure, 422, 'INSUFFICIENT_HOLDING');
  const inDoubt = usePaymentInDoubt({ to: 'crypto', isBusy });
  const isFailureShown = useAppSelector(selectModal).isVisible;

  /** The customer confirms once more, at what the card's bank allows. */
  async function acceptPart() {
    if (!part) return;
    // Hides the dialog, which shows while part and acceptedPart differ. They are compared as
    // objects, not by amount, so a new part opens it again even if it allows the same sum.
    setAcceptedPart(part);
    const { initiate } = cryptoOrdersApi.endpoints.orderEstimate;
    const asked = fitInto(part.amount, review);
    const request = toRenewalRequest({ ...review, asked });
    // Asked for here and not through the quote hook, whose request comes from the review. The
    // review takes on the smaller amount only once there is a price for it.
    const { data } = await dispatch(initiate(request, { track: false }));
    // Amount and quote go in together, so the review never pairs the smaller amount with the old
    // price. No order is placed here: the customer has to press the confirm button again.
    if (data) return takeQuote(data, { asked });
    // The review still holds the old amount, so the funding is given back, just as when the
    // customer cancels the dialog.
    funding.giveBack();
    dispatch(showErrorModal());
  }

  // The first buy is placed now, so the plan takes its date from getFirstRepeat and not straight
  // from the chosen start. Without a plan, place makes a single order.
  const confirm = () =>
    place({
      review,
      card,
      recurring: isRecurring
        ? {
            frequency: recurring.frequency,
            start_date: toDateFormat(getFirstRepeat(recurring), 'ln_year_ln_month_ln_day'),
          }
        : undefined,
    });

  const total = toCurrencyFormat(totalCost);
  // The expiry dialog stays hidden while a renewal runs in the background, as that may still bring
  // a price. Once the customer has asked for one, it stays open during loading and then closes
  // with the new quote or shows the refusal.
  return (
    <ScrollLayout
      product="Crypto"
      footer={
        <>
          <Text variant="title-xs-regular" color="contentTertiary" marginBottom="s">
            {inDoubt ?? templateTs1('cryptoOrderDisclosureText')}
          </Text>
          <CarefulButton
            color="productCrypto"
            disabled={quote.isExpired || (debitCardFundingId !== undefined && !card)}
            loading={isBusy}
            onPress={() => void confirm()}
            analytics={['CryptoOrderReviewScreenConfirm']}
            testID="crypto-review-confirm-button"
          >
            {templateTs1(isSell ? 'cryptoReviewSellButton' : 'cryptoReviewBuyButton', {
              amount: total,
            })}
          </CarefulButton>
        </>
      }
      testID="crypto-order-review-screen"
    >
      <Box marginVertical="m">
        <CryptoHeader symbol={symbol} />
        <Text variant="title-s-regular" color="contentSecondary">
          {isSell
            ? templateTs1('cryptoReviewSellHeading')
            : templateTs1('cryptoReviewBuyHeading', { name: getCurrencyName(symbol) })}
        </Text>
        <Text variant="title-xl-bold" testID="crypto-review-amount">
          {toCurrencyFormat(isSell ? totalCost : subTotalAmount)}
        </Text>
      </Box>
      <Card marginBottom="m">
        <SummaryCells
          review={review}
          accountName={getAccountName(account)}
          isRecurring={isRecurring}
        />
      </Card>
      {isSell ? null : (
        <Card marginBottom="m">
          <RecurringBuyChoice
            value={recurring}
            onChange={(changes) => setRecurring((before) => ({ ...before, ...changes }))}
            recurringWindow={review.recurringWindow}
            isPaidByCard={card !== undefined}
          />
        </Card>
      )}
      <PartialAuthModal
        visible={part !== undefined && part !== acceptedPart}
        amount={part?.amount ?? 0}
        onConfirm={() => void acceptPart()}
        onCancel={funding.giveBack}
        product="Crypto"
      />
      <QuoteExpiryModal
        visible={
          quote.isExpired &&
          (!quote.isRefreshing || asksForPrice) &&
          !isBusy &&
          // What became of the order comes first.
          !isFailureShown &&
          isFocused
        }
        isLoading={quote.isRefreshing}
        refusal={
          asksForPrice && quote.failure
            ? templateTs1(
                isTooMuch ? 'cryptoOrderErrorTooMuchText' : 'cryptoQuoteExpiryModalNoneText',
              )
            : undefined
        }
        inDoubt={inDoubt}
        onConfirm={() => {
          // Without this, the dialog would vanish as soon as isRefreshing turned true.
          setAsksForPrice(true);
          // The reset matters as much as the request: with the tries used up, the quote that comes
          // now would not be renewed before it expires in turn.
          quote.resetRefreshAttempts();
        }}
        onCancel={navigation.goBack}
      />
    </ScrollLayout>
  );
}

interface SummaryCellsProps {
  review: CryptoOrderReviewParams;
  accountName: string;
  isRecurring: boolean;
}

/** Neither as 1e-7 nor cut short. */
const toCoinText = (amount: number) =>
  amount.toLocaleString('en-US', { maximumFractionDigits: 20, useGrouping: false });

/**
 * Sale and buy share the rows but swap their sense: the account receives the money of a sale and
 * pays for a buy. For a repeating buy, the coin amount gives way to a text, as later buys are made
 * at other prices.
 */
function SummaryCells({ review, accountName, isRecurring }: SummaryCellsProps) {
  const { isSell, symbol } = review;
  // Coins are what a sale gives and what a buy brings. A quoted 0 counts as missing: with an asked
  // quantity of 0.5 the row then shows 0.5, and without one it shows 0.
  const quoted = isSell ? review.sourceAmount : review.destinationAmount;
  // Whoever sells all has said how much that is.
  const coins = quoted || (review.asked.quantity ?? 0);
  return (
    <>
      <FactCell label={templateTs1('cryptoOrderReviewCryptoSymbolTitle')} value={symbol} />
      <FactCell
        label={templateTs1(isSell ? 'cryptoOrderReviewToTitle' : 'cryptoOrderReviewFromTitle')}
        value={accountName}
        testID="crypto-review-account"
      />
      <FactCell
        label={templateTs1(
          isRecurring
            ? 'cryptoRecurringBuyCurrentExchangeRateLabel'
            : 'cryptoOrderReviewExchangeRateTitle',
        )}
        value={templateTs1('cryptoOrderReviewExchangeRateValue', {
          value: toCurrencyFormat(review.exchangeRate),
          symbol,
        })}
        testID="crypto-review-rate"
      />
      {isRecurring ? (
        <FactCell
          label={templateTs1('cryptoRecurringBuyRecurringExchangeRateLabel')}
          value={templateTs1('cryptoRecurringBuyRecurringExchangeRateValueLabel')}
        />
      ) : null}
      <FactCell
        label={templateTs1('cryptoOrderReviewAmountTitle')}
        value={
          isRecurring
            ? templateTs1('cryptoRecurringBuyAmountVariesLabel')
            : templateTs1('cryptoAmountValueLabel', { amount: toCoinText(coins), symbol })
        }
        testID="crypto-review-coins"
      />
      <FactCell
        label={templateTs1(
          isSell ? 'cryptoConfirmPurchaseSummarySellTotal' : 'cryptoConfirmPurchaseSummaryBuyTotal',
        )}
        value={toCurrencyFormat(review.totalCost)}
        detail={templateTs1(
          isSell ? 'cryptoOrderReviewSellFeesTitle' : 'cryptoOrderReviewFeesTitle',
          { fee: toCurrencyFormat(review.fee) },
        )}
        isLast
        testID="crypto-purchase-summary-total-cost-cell"
      />
    </>
  );
}
