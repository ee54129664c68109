import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface QuoteExpiryModalProps {
  visible: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Asks whoever has looked at a price for long whether they want a new one. */
export const QuoteExpiryModal = ({ visible, onConfirm, onCancel }: QuoteExpiryModalProps) => (
  <SpeedBumpModal
    isVisible={visible}
    header={templateTs1('cryptoQuoteExpiryModalTitle')}
    subheader={templateTs1('cryptoQuoteExpiryModalSubtitle')}
    product="Crypto"
    primaryButton={templateTs1('cryptoQuoteExpiryModalRefreshButtonText')}
    onPrimaryPress={onConfirm}
    primaryButtonAnalytics={['CryptoQuoteExpiryModalRefreshButton']}
    secondaryButton={templateTs1('cryptoQuoteExpiryModalCancelButtonText')}
    onSecondaryPress={onCancel}
    secondaryButtonAnalytics={['CryptoQuoteExpiryModalCancelButton']}
    onClosePress={onCancel}
    closeButtonAnalytics={['CryptoQuoteExpiryModalCloseButton']}
    testID="crypto-quote-expiry"
  />
);
