/*
 * Draws a tertiary button that offers to send the code to another number; where it leads is up to
 * the caller's `onPress`.
 */
import { Button } from 'vantu-ui/molecules/button/Button';
import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Props {
  onPress: () => void;
  color?: ButtonColor;
  /**
   * A stem, not the full ID: "login" gives "login-different-number".
   */
  testID: string;
}

/** Under a code that was texted: leads back to the phone number. */
export const DifferentNumberButton = ({ onPress, color, testID }: Props) => (
  <Button
    variant="tertiary"
    color={color}
    analytics={['PasswordlessPhoneSendToDifferentNumber']}
    onPress={onPress}
    testID={`${testID}-different-number`}
  >
    {templateTs1('passwordlessPhoneSendToDifferentNumber')}
  </Button>
);
