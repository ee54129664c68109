/*
 * Draws the number, expiry and CVC fields of a debit card and keeps no state of its own. A field
 * reports through onChange under its key, and the parent must hand the new states back for an
 * error line to appear or go. A scan, when there is one, supplies the text of the fields.
 */
import { Box } from 'vantu-ui/atoms/Box';
import {
  VGSCardTextField,
  VGSCvcTextField,
  VGSExpDateTextField,
  VGSFieldError,
} from '@/core/cardData/vgsTextFields';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ScannedCard } from '@/platform/camera/ScannedCard';
import type { CardFieldState } from '@/platform/cardVault/cardVaultTypes';
import { isAndroid } from '@/platform/os';
import './strings';

/**
 * Not valid, yet not wrong either: the two flags together tell an untouched field from a bad
 * entry.
 */
const UNEDITED: CardFieldState = { isFieldUnedited: true, isValid: false };

/** All that the app learns of the card. */
type DebitCardStates = Record<'pan' | 'exp' | 'cvc', CardFieldState>;
/**
 * The three keys share one object, so a state is to be replaced, not changed in place.
 */
export const EMPTY_DEBIT_CARD: DebitCardStates = { pan: UNEDITED, exp: UNEDITED, cvc: UNEDITED };

interface DebitCardFieldsProps {
  states: DebitCardStates;
  onChange: (name: keyof DebitCardStates, state: CardFieldState) => void;
  scannedCard?: ScannedCard;
}

/**
 * An untouched field has isValid false and isFieldUnedited true, which gives false and no error.
 * Once edited and still invalid, both flags are false, which gives true. A valid entry gives false
 * again.
 */
const isWrong = ({ isValid, isFieldUnedited }: CardFieldState) => !isValid && !isFieldUnedited;

export function DebitCardFields({ states, onChange, scannedCard }: DebitCardFieldsProps) {
  const style = { height: isAndroid() ? 56 : 60 };
  return (
    <Box gap="m">
      <Box>
        <VGSCardTextField
          label={templateTs1('debitCardCardNumber')}
          text={scannedCard?.cardPan}
          onStateChange={(state) => onChange('pan', state)}
          style={style}
          testID="card-number"
        />
        <VGSFieldError
          errorText={templateTs1('debitCard16DigitEntryErrorText')}
          showError={isWrong(states.pan)}
          testID="debit-card-digit-entry-error-text"
        />
      </Box>
      <Box>
        <VGSExpDateTextField
          label={templateTs1('debitCardCardExp')}
          text={scannedCard?.cardExp}
          onStateChange={(state) => onChange('exp', state)}
          style={style}
          testID="card-exp-date"
        />
        <VGSFieldError
          errorText={templateTs1('debitCardExpEntryErrorText')}
          showError={isWrong(states.exp)}
          testID="debit-card-exp-entry-error-text"
        />
      </Box>
      <VGSCvcTextField
        label={templateTs1('debitCardCardCVC')}
        text={scannedCard?.cardCVV}
        onStateChange={(state) => onChange('cvc', state)}
        style={style}
        testID="card-cvv-date"
      />
    </Box>
  );
}
