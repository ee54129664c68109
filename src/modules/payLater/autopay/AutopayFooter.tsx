import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface AutopayFooterProps {
  isOn: boolean;
  /** Another payer is chosen than the loan has. */
  isChanged: boolean;
  saving?: 'on' | 'off';
  onConfirm: () => void;
  onDone: () => void;
  onTurnOff: () => void;
}

/** The next step, below what the customer agrees to by it. */
export function AutopayFooter({
  isOn,
  isChanged,
  saving,
  onDone,
  onConfirm,
  onTurnOff,
}: AutopayFooterProps) {
  const color = getProductButtonColor('Loans');
  const isDone = isOn && !isChanged;
  return (
    <>
      {isDone ? null : <Authorization />}
      <Button
        color={color}
        disabled={!isOn && !isChanged}
        loading={saving === 'on'}
        onPress={isDone ? onDone : onConfirm}
        analytics={['ManageLoanAutopayButton']}
        testID="manage-loan-autopay-button"
      >
        {templateTs1(
          isDone
            ? 'done'
            : isOn
              ? 'manageLoanAutopayConfirmAutopayText'
              : 'manageLoanAutopayTurnOnAutopayText',
        )}
      </Button>
      {isDone ? (
        <Button
          variant="tertiary"
          color={color}
          loading={saving === 'off'}
          onPress={onTurnOff}
          analytics={['ManageLoanAutopayTurnOff']}
          testID="manage-loan-autopay-off-button"
        >
          {templateTs1('manageLoanAutopayTurnOffText')}
        </Button>
      ) : null}
    </>
  );
}

const Authorization = () => (
  <Text variant="title-xs-regular" color="contentTertiary" marginBottom="m">
    {templateTs1('manageLoanAutopayAuthorization')}{' '}
    <InlineLink
      color="contentTertiary"
      onPress={() => openUrlInBrowser(config.VOSTREL_USER_TERMS)}
      analytics={['ManageLoanAutopayTerms']}
      testID="manage-loan-autopay-terms"
    >
      {templateTs1('manageLoanAutopayTermsLink')}
    </InlineLink>
    {templateTs1('dot')}
  </Text>
);
