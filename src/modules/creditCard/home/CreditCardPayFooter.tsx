import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import type { BalanceCardFooter } from './balanceCardFooter';

interface CreditCardPayFooterProps
  extends Partial<
    Pick<
      BalanceCardFooter,
      'eyebrow' | 'amountToDisplay' | 'buttonText' | 'buttonDisabled' | 'hideButton'
    >
  > {
  onPress?: () => void;
  isLoading?: boolean;
  testID: string;
}

/** What is due, and the button that pays it. */
export function CreditCardPayFooter(props: CreditCardPayFooterProps) {
  const {
    eyebrow,
    amountToDisplay,
    buttonText,
    buttonDisabled,
    hideButton,
    onPress,
    isLoading,
    testID,
  } = props;
  return (
    <Box borderTopWidth={1} borderColor="borderSecondary" paddingTop="xs" paddingBottom="s" gap="s">
      <Box flexDirection="row" alignItems="center" gap="s">
        <Text
          variant="title-s-medium"
          color={eyebrow?.color}
          flex={1}
          skeleton={isLoading}
          skeletonOptions={{ width: 200 }}
          testID={`${testID}-eyebrow`}
        >
          {eyebrow?.text}
        </Text>
        {amountToDisplay ? <Text variant="title-s-bold">{amountToDisplay}</Text> : null}
      </Box>
      {hideButton ? null : (
        <Button
          color="productCreditCard"
          disabled={buttonDisabled}
          onPress={onPress}
          skeleton={isLoading}
          analytics={['CreditCardBalancePay']}
          testID={`${testID}-button`}
        >
          {buttonText}
        </Button>
      )}
    </Box>
  );
}
