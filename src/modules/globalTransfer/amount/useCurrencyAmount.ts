import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useKeypadAmount } from '@/components/keypad/KeypadScreen';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type {
  GlobalTransferCountry,
  GlobalTransferCountrySubdivision,
} from '@/domain/globalTransfer/endpoints';
import {
  useGetGlobalTransferCountriesMetadataQuery,
  useGetGlobalTransferCountriesQuery,
} from '@/domain/globalTransfer/globalTransferApi';
import { toMoneyText } from '@/domain/globalTransfer/money';
import { runGlobalTransferCurrencyAmountRules } from '@/domain/transfers/rules/globalTransferRules';
import type { GlobalTransferNavigation, TransferStart } from '../routes';
import { useSendingPocket } from '../useSendingPocket';
import '../strings';

const USD = { code: 'USD', name: 'US dollars' };
/** Nobody is held back by a rate that isn't known: the quote says what it costs. */
const FALLBACK_RATE = Number.POSITIVE_INFINITY;

/** An amount, the currency it is in, and where it goes; an amount in dollars is what is sent. */
export function useCurrencyAmount(start: TransferStart) {
  const { navigate } = useNavigation<GlobalTransferNavigation>();
  const userId = useAppSelector(selectUserId);
  const keypad = useKeypadAmount();
  const [destination, setDestination] = useState(start.destination);
  const [currency, setCurrency] = useState(USD.code);
  const { pocket, hasFailed } = useSendingPocket();
  const { data, isError } = useGetGlobalTransferCountriesQuery({ userId });
  const countries = data?.countries ?? [];
  const country = countries.find(({ code }) => code === destination.code);
  const needsSubdivision = country?.requires_subdivision_code === true;
  const metadata = useGetGlobalTransferCountriesMetadataQuery(
    { countryCode: destination.code },
    { skip: !needsSubdivision },
  );

  const { amount } = keypad;
  const isQuoteBySendAmount = currency === USD.code;
  const rate = isQuoteBySendAmount
    ? 1
    : country?.fx_rates?.find(({ currency_code }) => currency_code === currency)?.rate;
  const rules = runGlobalTransferCurrencyAmountRules({
    availableBalance: pocket?.availableBalance ?? 0,
    transferAmount: amount,
    estimatedExchangeRate: rate ?? FALLBACK_RATE,
  });
  const isPlaceKnown = !needsSubdivision || destination.subdivision !== undefined;

  return {
    keypad,
    destination,
    currency,
    isQuoteBySendAmount,
    countries,
    subdivisions: (needsSubdivision && metadata.currentData?.subdivisions) || [],
    currencies: [
      USD,
      ...(destination.receive_currencies ?? []).filter(({ code }) => code !== USD.code),
    ],
    pocket,
    refusal: pocket && !rules.allow && rules.display ? rules.reason : undefined,
    hint:
      rate && !isQuoteBySendAmount && amount > 0
        ? templateTs1('globalTransferAboutAmountText', {
            amount: toMoneyText({ value: amount / rate, currency_code: USD.code }),
          })
        : templateTs1('globalTransferAmountHint'),
    canContinue: rules.allow && amount > 0 && pocket !== undefined && isPlaceKnown,
    hasFailed: hasFailed || (isError && !data),
    failedTitle: hasFailed ? undefined : templateTs1('globalTransferCurrenciesFailedTitle'),
    changeCountry(next: GlobalTransferCountry) {
      const { code, name, default_currency, phone_dial_codes, receive_currencies } = next;
      setDestination({ code, name, default_currency, phone_dial_codes, receive_currencies });
      // Few countries pay out in the same currency.
      setCurrency(USD.code);
      keypad.clearAmount();
    },
    changeSubdivision: (subdivision: GlobalTransferCountrySubdivision) =>
      setDestination({ ...destination, subdivision }),
    changeCurrency(next: string) {
      setCurrency(next);
      keypad.clearAmount();
    },
    goOn() {
      // Whoever got money before is in the country that was chosen first.
      const known = destination.code === start.destination.code ? start : {};
      navigate('GlobalTransferQuoteScreen', {
        ...known,
        destination,
        amount: {
          quoteBy: isQuoteBySendAmount ? 'SEND_AMOUNT' : 'RECEIVE_AMOUNT',
          value: amount,
          currency: isQuoteBySendAmount ? destination.default_currency : currency,
        },
      });
    },
  };
}
