import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TemporaryCreditLimitSheet } from '@/modules/creditCard/TemporaryCreditLimitSheet';
import './strings';

type CreditCardCreditLimitProps = {
  availableCredit?: number;
  approvedCreditLimit?: number;
  showTemporaryCreditLimit: boolean;
  testID: string;
};

export function CreditCardCreditLimit(props: CreditCardCreditLimitProps) {
  const { availableCredit, approvedCreditLimit, showTemporaryCreditLimit, testID } = props;
  const { actionSheetRef, openSheet } = useSheet();
  return (
    <Box flexDirection="row" alignItems="center" paddingVertical="tiny">
      <Text
        variant="title-xs-regular"
        color="contentSecondary"
        numberOfLines={1}
        testID={`${testID}-label`}
      >
        {templateTs1('creditCardAvailableCredit')}
      </Text>
      {showTemporaryCreditLimit ? (
        <>
          <IconButton
            icon="GenericInfo"
            iconSize="s"
            iconColor="contentSecondary"
            marginStart="tiny"
            hitSlop={14}
            onPress={openSheet}
            accessibilityLabel={templateTs1('creditCardAboutTemporaryLimit')}
            testID={`${testID}-available-credit-info`}
          />
          <TemporaryCreditLimitSheet
            actionSheetRef={actionSheetRef}
            temporaryLimit={availableCredit}
            creditLimit={approvedCreditLimit}
            testID={`${testID}-temporary-credit-limit-sheet`}
          />
        </>
      ) : null}
      <Text variant="title-xs-medium" flex={1} textAlign="right" testID={`${testID}-amount`}>
        {safeToCurrencyFormat({
          value: availableCredit,
          includeCents: false,
          defaultValue: templateTs1('creditCardErrorAmount'),
        })}
      </Text>
    </Box>
  );
}
