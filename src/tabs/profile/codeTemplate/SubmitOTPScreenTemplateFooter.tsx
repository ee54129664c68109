import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Props {
  isSubmitting: boolean;
  disableFooter?: boolean;
  footerColor?: ButtonColor;
  loaderColor?: ColorKey;
  onSendToDifferentNumberTap: () => void;
  testID: string;
}

export function SubmitOTPScreenTemplateFooter(props: Props) {
  const { isSubmitting, disableFooter = false, testID } = props;
  if (isSubmitting) {
    return (
      <Box alignItems="center">
        <LoaderDots size={18} variant={props.loaderColor} testID={`${testID}-loader`} />
      </Box>
    );
  }
  if (disableFooter) return null;
  return (
    <Button
      variant="tertiary"
      color={props.footerColor}
      analytics={['PasswordlessPhoneSendToDifferentNumber']}
      onPress={props.onSendToDifferentNumberTap}
      testID={`${testID}-different-number`}
    >
      {templateTs1('passwordlessPhoneSendToDifferentNumber')}
    </Button>
  );
}
