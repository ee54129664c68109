import { templateTs1 } from '@/core/strings/templateTs1';
import { useVgsSubmitData } from './VGSProvider';
import type { VgsService } from './vgsService';
import './strings';

export type VgsSubmission = {
  /** Of the new card; empty when it wasn't added. */
  walletDeviceId: string;
  errorTitle: string;
  errorMessage: string;
  /** What a back end calls its refusal. */
  errorType?: string;
  showError: boolean;
  requestId: string;
};

type Submit = ReturnType<typeof useVgsSubmitData>['submit'];
type Reply = Awaited<ReturnType<Submit>>;
/** Every back end names the id in its own way. */
type AddedCard = {
  wallet_device?: { device_id?: string };
  card_id?: string;
  device_id?: string;
  financial_device_id?: string;
  funding_source_id?: string;
};

/** Adds the card that was typed to a wallet. A failure comes back with its texts, never as an error. */
export function useVgsSubmitDataLegacy(service: VgsService, shouldLoadForm = true) {
  const { fields, submit } = useVgsSubmitData({ service, autoInit: shouldLoadForm });
  const submitVgs = (...submission: Parameters<Submit>): Promise<VgsSubmission> =>
    submit(...submission).then(toSubmission, () => failure('vgsNetworkError'));
  return { submitVgs, fields };
}

export function toSubmission({ body, error, requestId }: Reply): VgsSubmission {
  if (error) {
    const { displayTitle, displayText, type } = error;
    const { errorTitle, errorMessage, ...rest } = failure('vgsError', requestId);
    return {
      ...rest,
      errorTitle: displayTitle ?? errorTitle,
      errorMessage: displayText ?? errorMessage,
      errorType: type,
    };
  }
  const { wallet_device, card_id, device_id, ...loanCard } = (body ?? {}) as AddedCard;
  const walletDeviceId =
    wallet_device?.device_id ??
    card_id ??
    device_id ??
    loanCard.financial_device_id ??
    loanCard.funding_source_id;
  // Without an id nobody could tell when the card is there, or whether it is.
  if (!walletDeviceId) return failure('vgsNetworkError', requestId);
  return { walletDeviceId, errorTitle: '', errorMessage: '', showError: false, requestId };
}

const failure = (
  texts: 'vgsError' | 'vgsNetworkError',
  requestId = '',
): VgsSubmission & { showError: true } => ({
  walletDeviceId: '',
  errorTitle: templateTs1(`${texts}Title`),
  errorMessage: templateTs1(`${texts}Message`),
  showError: true,
  requestId,
});
