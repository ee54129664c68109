import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TemporaryCreditLimitSheet } from '../../TemporaryCreditLimitSheet';
import '../../strings';
import './strings';

interface CreditCardAvailableBalanceProps {
  /** Dollars, as is `approvedCreditLimit`. */
  availableCredit?: number;
  approvedCreditLimit?: number;
  /** The account runs on less than was approved. */
  hasTemporaryCreditLimit: boolean;
  /** Also says what was approved. */
  showTotalCreditLimit?: boolean;
  isLoading?: boolean;
}

const TEST_ID = 'credit-card-available-balance';

/** How much can still be spent, and why it is less than the customer may expect. */
export function CreditCardAvailableBalance(props: CreditCardAvailableBalanceProps) {
  const {
    availableCredit,
    approvedCreditLimit,
    hasTemporaryCreditLimit,
    isLoading,
    showTotalCreditLimit,
  } = props;
  const { actionSheetRef, openSheet } = useSheet();
  const isExplained = hasTemporaryCreditLimit && !isLoading;
  return (
    <Box gap="tiny" testID={TEST_ID}>
      <Box flexDirection="row" alignItems="center" gap="tiny">
        <PressableContainer
          accessible={false}
          onPress={isExplained ? openSheet : undefined}
          analytics={['CreditCardAvailableCredit']}
        >
          <AmountLine
            label={templateTs1('creditCardAvailableCredit')}
            value={availableCredit}
            skeleton={isLoading}
          />
        </PressableContainer>
        {isExplained ? (
          <IconButton
            icon="GenericInfo"
            iconSize="s"
            iconColor="contentSecondary"
            hitSlop={14}
            onPress={openSheet}
            accessibilityLabel={templateTs1('creditCardAboutTemporaryLimit')}
            testID={`${TEST_ID}-info`}
          />
        ) : null}
      </Box>
      {hasTemporaryCreditLimit && showTotalCreditLimit ? (
        <AmountLine
          label={templateTs1('creditCardTotalCreditLimit')}
          value={approvedCreditLimit}
          skeleton={isLoading}
        />
      ) : null}
      <TemporaryCreditLimitSheet
        actionSheetRef={actionSheetRef}
        temporaryLimit={availableCredit}
        creditLimit={approvedCreditLimit}
        testID={`${TEST_ID}-sheet`}
      />
    </Box>
  );
}

const AmountLine = (props: { label: string; value?: number; skeleton?: boolean }) => (
  <Text
    variant="title-xs-regular"
    color="contentSecondary"
    skeleton={props.skeleton}
    skeletonOptions={{ width: 160 }}
  >
    {`${props.label} `}
    <Text variant="title-xs-bold" color="contentPrimary">
      {safeToCurrencyFormat({
        value: props.value,
        includeCents: false,
        defaultValue: templateTs1('creditCardErrorAmount'),
      })}
    </Text>
  </Text>
);
