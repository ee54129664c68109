import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface QuoteExpiryModalProps {
  visible: boolean;
  /** The new price is on its way. */
  isLoading: boolean;
  /** Why there is none, once the customer has asked for one. */
  refusal?: string;
  /** What is known of an order that may have been made: it covers the page that tells of it. */
  inDoubt?: string;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Asks whoever has looked at a price for long whether they want a new one. */
export const QuoteExpiryModal = (props: QuoteExpiryModalProps) => (
  <SpeedBumpModal
    isVisible={props.visible}
    isLoading={props.isLoading}
    header={templateTs1('cryptoQuoteExpiryModalTitle')}
    subheader={[props.inDoubt, props.refusal ?? templateTs1('cryptoQuoteExpiryModalSubtitle')]
      .filter(Boolean)
      .join(' ')}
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
