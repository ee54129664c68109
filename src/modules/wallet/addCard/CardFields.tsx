/*
 * Lays out the inputs for card number, expiry and security code, with an error text for each. The
 * component keeps no state: every input reports its changes under its own name, and the parent
 * passes the collected states back in, which decide what errors show. A scanned card can supply
 * the text of all three.
 */
import { Box } from 'vantu-ui/atoms/Box';
import {
  VGSFieldError,
  VGSHaldenCardTextField,
  VGSHaldenCvcTextField,
  VGSHaldenExpDateTextField,
} from '@/core/cardData/vgsTextFields';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ScannedCard } from '@/platform/camera/ScannedCard';
import type { CardFieldState } from '@/platform/cardVault/cardVaultTypes';
import './strings';

/**
 * Not valid, yet not wrong either: an untouched field counts as unedited, which keeps a new form
 * free of errors.
 */
const UNEDITED: CardFieldState = { isFieldUnedited: true, isValid: false, isEmpty: true };

/** What the app learns of the three fields. */
export type CardFieldStates = Record<'number' | 'expiry' | 'cvc', CardFieldState>;
export const EMPTY_CARD: CardFieldStates = { number: UNEDITED, expiry: UNEDITED, cvc: UNEDITED };

interface CardFieldsProps {
  /**
   * Starts out as EMPTY_CARD and belongs to the parent.
   */
  states: CardFieldStates;
  /**
   * The parent has to store the new state under the given name and pass it back in; otherwise the
   * error texts never change.
   */
  onChange: (name: keyof CardFieldStates, state: CardFieldState) => void;
  /**
   * Without a scan the fields get no text from here.
   */
  scannedCard?: ScannedCard;
}

/**
 * An untouched field is invalid but unedited, so no error shows. Once edited and still incomplete
 * it is invalid and no longer unedited, and the error appears until the field reports itself
 * valid.
 */
const isWrong = ({ isValid, isFieldUnedited }: CardFieldState) => !isValid && !isFieldUnedited;

/** Take a card for the vault alone. */
export const CardFields = ({ states, onChange, scannedCard }: CardFieldsProps) => (
  <Box gap="m">
    <Box>
      <VGSHaldenCardTextField
        label={templateTs1('walletCardNumberLabel')}
        text={scannedCard?.cardPan}
        onStateChange={(state) => onChange('number', state)}
        testID="add-card-number"
      />
      <VGSFieldError
        errorText={templateTs1('debitCard16DigitEntryErrorText')}
        showError={isWrong(states.number)}
        testID="add-card-number-error"
      />
    </Box>
    <Box>
      <Box flexDirection="row" gap="m">
        <VGSHaldenExpDateTextField
          label={templateTs1('walletCardExpiryLabel')}
          text={scannedCard?.cardExp}
          flex={1}
          onStateChange={(state) => onChange('expiry', state)}
          testID="add-card-expiry"
        />
        <VGSHaldenCvcTextField
          label={templateTs1('walletCardCvcLabel')}
          text={scannedCard?.cardCVV}
          flex={1}
          onStateChange={(state) => onChange('cvc', state)}
          testID="add-card-cvc"
        />
      </Box>
      <VGSFieldError
        errorText={templateTs1('debitCardExpEntryErrorText')}
        showError={isWrong(states.expiry)}
        testID="add-card-expiry-error"
      />
      <VGSFieldError
        errorText={templateTs1('walletCardCvcErrorText')}
        showError={isWrong(states.cvc)}
        testID="add-card-cvc-error"
      />
    </Box>
  </Box>
);
