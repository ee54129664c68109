/*
 * Renders the button that leads on from the check photos, with a line of advice below it; the
 * parent decides when the button works and what the advice says.
 */
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

interface CheckDepositScreenFooterProps {
  buttonDisabled: boolean;
  onPress: () => void;
  /**
   * Already translated by the caller, and cut off after three lines.
   */
  infoText: string;
}

/** The way on from the photos. */
export const CheckDepositScreenFooter = (props: CheckDepositScreenFooterProps) => (
  <>
    <Button
      color="productCash"
      disabled={props.buttonDisabled}
      onPress={props.onPress}
      analytics={['ConfirmCheckDeposit']}
      testID="check-photos-continue"
    >
      {templateTs1('remoteCheckDepositContinueButton')}
    </Button>
    <Text
      variant="title-xs-regular"
      color="contentSecondary"
      textAlign="center"
      numberOfLines={3}
      marginTop="xs"
    >
      {props.infoText}
    </Text>
  </>
);
