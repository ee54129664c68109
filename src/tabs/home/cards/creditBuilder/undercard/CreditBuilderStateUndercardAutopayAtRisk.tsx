import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getAutoPayDueInDaysFormat } from '@/domain/creditBuilder/getAutoPayDueInDaysFormat';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import '../strings';
import type { UndercardRecord } from './UndercardRecord';

function dueText(days = 0) {
  const when = getAutoPayDueInDaysFormat(days);
  return days > 0 ? `${templateTs1('due')} ${when}` : when;
}

export function CreditBuilderStateUndercardAutopayAtRisk(record: UndercardRecord) {
  const { autoPayAmount = 0, duePaymentOffsetDays, buttonCallback, analytics, testID } = record;
  return (
    <Box flexDirection="row" alignItems="center" gap="xs" paddingVertical="s" testID={testID}>
      <VANTUIcon
        name="GenericInfo"
        size="m"
        color="contentSecondary"
        testID="credit-builder-autopay-at-risk-icon"
      />
      <Text variant="title-xs-regular" color="contentSecondary" flex={1}>
        {templateTs1('creditBuilderAutopayAtRiskHomescreenDescription', {
          amount: safeToCurrencyFormat({
            value: autoPayAmount,
            includeCents: hasCents(autoPayAmount),
          }),
          dueInDays: dueText(duePaymentOffsetDays),
        })}
      </Text>
      {buttonCallback ? (
        <Link
          label={templateTs1('creditBuilderAutopayAtRiskButton')}
          product="CreditBuilder"
          onPress={buttonCallback}
          analytics={analytics}
          testID="redit-builder-autopay-at-risk-add-money-button"
        />
      ) : null}
    </Box>
  );
}
