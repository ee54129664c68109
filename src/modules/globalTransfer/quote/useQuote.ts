import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  isGlobalTransferMinimumThresholdNotMetError,
  isGlobalTransferPhoneNumberMissingError,
  isGlobalTransferSendLimitError,
} from '@/core/api/apiErrorPredicates';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type {
  GlobalTransferQuoteBy,
  GlobalTransferQuoteRequest,
  GlobalTransferServiceOption,
} from '@/domain/globalTransfer/endpoints';
import { useStartGlobalTransferQuery } from '@/domain/globalTransfer/globalTransferApi';
import type {
  AskedAmount,
  DeliveryChoice,
  Destination,
  GlobalTransferNavigation,
  TransferStart,
} from '../routes';
import {
  findPreferredServiceOption,
  keepKnownOffers,
  toChoice,
  type UnusableAmount,
  whyUnusable,
} from './offers';
import '../strings';

const logger = new EnhancedLogger({ namespace: 'GlobalTransferQuoteScreen', teamTag: 'MONEY' });

/** Dollars that a quote begins with, until the customer says how much. */
const START_AMOUNT = 100;
/** Nobody wants an offer for each digit. */
const REST_MS = 600;

const toRequest = (
  { code, subdivision }: Destination,
  { quoteBy, value, currency }: AskedAmount,
): GlobalTransferQuoteRequest => ({
  destination_country_code: code,
  destination_country_subdivision_code: subdivision?.code,
  receive_currency_code: currency,
  quote_by: quoteBy,
  amount: { value, currency_code: quoteBy === 'SEND_AMOUNT' ? 'USD' : currency },
});

/** What the provider offers for an amount. Each change of the amount or the currency is a new quote. */
export function useQuote({ destination, ...start }: TransferStart) {
  const dispatch = useAppDispatch();
  const { popTo, isFocused } = useNavigation<GlobalTransferNavigation>();
  const startAmount: AskedAmount = {
    quoteBy: 'SEND_AMOUNT',
    value: START_AMOUNT,
    currency: destination.default_currency,
  };
  const [asked, setAsked] = useState(start.amount ?? startAmount);
  /** Not asked for yet. */
  const [typed, setTyped] = useState<Pick<AskedAmount, 'quoteBy' | 'value'>>();
  const [choice, setChoice] = useState<DeliveryChoice | undefined>(start.delivery);
  const lastGood = useRef<GlobalTransferServiceOption>(undefined);
  /** Customers hear that their choice is gone when an amount has done that. */
  const hasNewAmount = useRef(false);
  /** Whose failure the customer knows. Offers are read anew whenever they come back to the app. */
  const toldOf = useRef<AskedAmount>(undefined);

  const { currentData, error, isFetching } = useStartGlobalTransferQuery(
    toRequest(destination, asked),
  );
  const offers = keepKnownOffers(currentData?.transactions);
  const offer = (choice && findPreferredServiceOption(offers, choice)) ?? offers[0];
  const isEmpty = typed?.value === 0;
  const isPending = !isEmpty && (typed !== undefined || isFetching);

  useEffect(() => {
    // Nothing is asked for an empty field.
    if (!typed?.value) return;
    const timer = setTimeout(() => {
      hasNewAmount.current = true;
      setAsked((before) => ({ ...before, ...typed }));
      setTyped(undefined);
    }, REST_MS);
    return () => clearTimeout(timer);
  }, [typed]);

  const tell = (header: string, subheader: string, more?: Record<string, string>) =>
    dispatch(
      showErrorModal({
        headerText: templateTs1(header),
        subheaderText: templateTs1(subheader, more),
        product: 'Cash',
      }),
    );

  function refuseAmount(reason: UnusableAmount) {
    tell('globalTransferCannotCompleteQuoteErrorHeader', reason);
    setAsked({ ...startAmount, currency: asked.currency });
  }

  const reactToOffers = useEffectEvent(() => {
    if (!offer) return;
    const reason = whyUnusable(offer);
    if (reason) return refuseAmount(reason);
    lastGood.current = offer;
    const isLost = choice !== undefined && !findPreferredServiceOption(offers, choice);
    if (isLost && hasNewAmount.current && isFocused()) {
      logger.warn('User executed Global Transfer REQUOTE with an invalid amount', {
        meta: { amount: asked.value, stage: 'REQUOTE', quote_by: asked.quoteBy },
      });
      const serviceOptionLabel = choice.service_option_routing_name;
      if (serviceOptionLabel) {
        tell(
          'globalTransferServiceOptionAmountExceededModalHeader',
          'globalTransferServiceOptionAmountExceededModalSubtext',
          { serviceOptionLabel },
        );
      } else {
        tell(
          'globalTransferServiceOptionAmountExceededModalHeader',
          'globalTransferServiceOptionAmountExceededModalSubtextFallback',
        );
      }
    }
    setChoice(toChoice(offer));
  });
  useEffect(() => {
    if (currentData) reactToOffers();
  }, [currentData]);

  const reactToError = useEffectEvent((refusal: unknown) => {
    // Offers are read anew beneath the pages that follow, too.
    if (!isFocused() || toldOf.current === asked) return;
    toldOf.current = asked;
    if (isGlobalTransferSendLimitError(refusal)) {
      tell('globalTransferDailyLimitErrorHeader', 'globalTransferDailyLimitErrorText');
      const { send_amount, receive_amount } = lastGood.current ?? {};
      if (!send_amount || !receive_amount) return;
      // Back to what was possible, all of it: an amount of pesos is none of dollars.
      setAsked({
        quoteBy: 'SEND_AMOUNT',
        value: send_amount.amount.value,
        currency: receive_amount.amount.currency_code,
      });
    } else if (isGlobalTransferPhoneNumberMissingError(refusal)) {
      tell('globalTransferMissingProfileErrorHeader', 'globalTransferMissingProfileErrorSubheader');
      popTo('GlobalTransferCountrySelectScreen');
    } else if (isGlobalTransferMinimumThresholdNotMetError(refusal)) {
      refuseAmount('globalTransferAmountEnteredTooSmallToConvertSubheader');
    } else {
      dispatch(showErrorModal());
    }
  });
  useEffect(() => {
    if (error) reactToError(error);
  }, [error]);

  const amountOf = (side: GlobalTransferQuoteBy): number => {
    if (typed) return typed.quoteBy === side ? typed.value : 0;
    // What arrives, whoever takes a fee of it on the way.
    const quoted = side === 'SEND_AMOUNT' ? offer?.send_amount.amount : offer?.receive_amount.total;
    return quoted?.value ?? (asked.quoteBy === side ? asked.value : 0);
  };
  return {
    offers,
    /** Belongs to the amounts shown, or there is none. */
    offer: isPending || isEmpty ? undefined : offer,
    isPending,
    hasFailed: error !== undefined && !isPending && !isEmpty,
    quoteBy: typed?.quoteBy ?? asked.quoteBy,
    sendAmount: amountOf('SEND_AMOUNT'),
    receiveAmount: amountOf('RECEIVE_AMOUNT'),
    currency: asked.currency,
    type: (quoteBy: GlobalTransferQuoteBy, value: number) => setTyped({ quoteBy, value }),
    choose: (chosen: GlobalTransferServiceOption) => setChoice(toChoice(chosen)),
    changeCurrency(currency: string) {
      if (currency === asked.currency) return;
      hasNewAmount.current = false;
      // What is sent stays; as many euros as there were pesos would be another transfer.
      const value = offer?.send_amount.amount.value ?? START_AMOUNT;
      setAsked({ quoteBy: 'SEND_AMOUNT', value, currency });
      setTyped(undefined);
    },
  };
}
