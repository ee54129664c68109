import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface QuoteExpiryModalProps {
  visible: boolean;
  /** The new price is on its way. */
  isLoading: boolean;
  /** Why there is none, once the customer has asked for one. */
  refusal?: string;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Asks whoever has looked at a price for long whether they want a new one. */
export const QuoteExpiryModal = (props: QuoteExpiryModalProps) => (
  <SpeedBumpModal
    isVisible={props.visible}
    isLoading={props.isLoading}
    header={templateTs1('cryptoQuoteExpiryModalTitle')}
    subheader={props.refusal ?? templateTs1('cryptoQuoteExpiryModalSubtitle')}
    product="Crypto"
    primaryButton={templateTs1('cryptoQuoteExpiryModalRefreshButtonText')}
    onPrimaryPress={props.onConfirm}
    primaryButtonAnalytics={['CryptoQuoteExpiryModalRefreshButton']}
    secondaryButton={templateTs1('cryptoQuoteExpiryModalCancelButtonText')}
    onSecondaryPress={props.onCancel}
    secondaryButtonAnalytics={['CryptoQuoteExpiryModalCancelButton']}
    onClosePress={props.onCancel}
    closeButtonAnalytics={['CryptoQuoteExpiryModalCloseButton']}
    testID="crypto-quote-expiry"
  />
);
