import { useNavigation } from '@react-navigation/native';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { GlobalTransferCountry } from '@/domain/globalTransfer/endpoints';
import { useGetUserGlobalTransferSendLimitsQuery } from '@/domain/globalTransfer/globalTransferApi';
import { runGlobalTransferVelocityRules } from '@/domain/transfers/rules/globalTransferRules';
import type { GlobalTransferNavigation, TransferStart } from '../routes';
import { useWholeDraft } from '../transferDraft';
import '../strings';

/** Where a transfer goes once its destination is known in full. */
export function useOpenQuote() {
  const { navigate } = useNavigation<GlobalTransferNavigation>();
  const isAmountFirst = useBooleanFlag('global-transfer-amount-first-enabled');
  return (start: TransferStart) =>
    navigate(
      isAmountFirst ? 'GlobalTransferCurrencyAmountScreen' : 'GlobalTransferQuoteScreen',
      start,
    );
}

/** Begins a transfer to a country, unless the customer has sent as often as they may. */
export function useStartTransfer() {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation<GlobalTransferNavigation>();
  const openQuote = useOpenQuote();
  const draft = useWholeDraft();
  const userId = useAppSelector(selectUserId);
  const limits = useGetUserGlobalTransferSendLimitsQuery({ userId });
  const rules = runGlobalTransferVelocityRules(limits.currentData);

  return (country: GlobalTransferCountry, known: Omit<TransferStart, 'destination'> = {}) => {
    // A limit that isn't known holds nobody back: the back end checks it again.
    if (!rules.allow && rules.display) {
      dispatch(
        showErrorModal({
          headerText: templateTs1('globalTransferLimitErrorTitle'),
          subheaderText: rules.reason,
          product: 'Cash',
        }),
      );
      return;
    }
    // Whoever picks somebody wants them as they are on file. Of two with one name, the other's number may stand there.
    draft.clear();
    const { code, name, default_currency, phone_dial_codes, receive_currencies } = country;
    const start = {
      ...known,
      destination: { code, name, default_currency, phone_dial_codes, receive_currencies },
    };
    if (country.requires_subdivision_code) {
      navigate('GlobalTransferCountrySubdivisionSelectScreen', start);
    } else {
      openQuote(start);
    }
  };
}
