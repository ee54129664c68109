import { useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { getMonthDayShortenedFromDate } from '@/core/dates/formatDate';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import { useCreditBuilderCycleData } from '@/domain/creditBuilder/useCreditBuilderCycleData';
import { useCreditBuilderRepaymentSheet } from '../payment/useCreditBuilderRepayment';
import './strings';

/** The newest message about the account, and where its payments stand. */
export function CreditBuilderActivityFeed({ pocket }: { pocket: CreditBuilderPocket }) {
  const userId = useAppSelector(selectUserId);
  const { header, subheader, iconName, messageType } = useCreditBuilderCycleData({
    pocketId: pocket.pocket_id,
    userId,
  });
  const isOpen = pocket.credit_builder_loan_terms?.loan_status === 'ACTIVE';
  if (!isOpen && !messageType) return null;
  return (
    <>
      <SectionTitle
        title={templateTs1('creditBuilderFeedTitle')}
        testID="activity-feed-header-title"
      />
      <Card variant="flat" testID="activity-card-featured">
        <SmallCell
          LeftmostColumn={
            <VANTUIcon
              name={iconName}
              size="sxl"
              product="CreditBuilder"
              testID="activity-card-icon"
            />
          }
          leftColumnPrimaryLabel={header}
          leftColumnSecondaryLabel={subheader}
          multilinePrimaryLabel
          multilineSecondaryLabel
          chevron={false}
          testID="activity-card-cell"
        />
        {isOpen ? (
          <>
            <Divider />
            <Box
              flexDirection="row"
              flexWrap="wrap"
              alignItems="center"
              justifyContent="space-between"
              paddingVertical="s"
              gap="s"
            >
              <AutopayIndicator pocket={pocket} />
              <PaymentState pocket={pocket} />
            </Box>
          </>
        ) : null}
      </Card>
    </>
  );
}

/** Whether the next payment makes itself, and the way to change that. */
function AutopayIndicator({ pocket }: { pocket: CreditBuilderPocket }) {
  const { navigate } = useNavigation();
  const { pocket_id: pocketId, auto_pay, credit_builder_payment_summary: summary } = pocket;
  const label = templateTs1('autoPayIndicator');
  const value = templateTs1(auto_pay ? 'on' : 'off');
  const dateKey = summary?.due_status === 'DUE' ? 'upcomingPaymentWithDate' : 'nextPaymentWithDate';
  const isDateKnown = summary?.due_date && summary.due_status !== 'OVERDUE';
  return (
    <Box flexShrink={1}>
      <PressableContainer
        flexDirection="row"
        minHeight={24}
        alignItems="center"
        accessibilityRole="button"
        accessibilityLabel={`${label} ${value}`}
        onPress={() =>
          navigate('CreditBuilderDetail', {
            screen: 'CreditBuilderAutopaySettings',
            params: { pocketId },
          })
        }
        analytics={['CreditBuilderActivityAutopay']}
        testID="auto-pay-indicator"
      >
        <Text variant="title-s-medium" testID="auto-pay-indicator-label">
          {`${label} `}
        </Text>
        <Text
          variant="title-s-bold"
          color={auto_pay ? 'productCreditBuilderPrimary' : 'contentTertiary'}
          testID="auto-pay-indicator-value"
        >
          {value}
        </Text>
      </PressableContainer>
      {isDateKnown ? (
        <Text variant="title-xs-regular" color="contentSecondary">
          {templateTs1(dateKey, { date: getMonthDayShortenedFromDate(summary.due_date ?? '') })}
        </Text>
      ) : null}
    </Box>
  );
}

/** A check as long as nothing is due, else the way to pay. */
function PaymentState({ pocket }: { pocket: CreditBuilderPocket }) {
  const { openCreditBuilderRepaymentSheet } = useCreditBuilderRepaymentSheet();
  const isDue = pocket.credit_builder_payment_summary?.due_status !== 'NONE';
  if (!isDue) {
    return (
      <Box accessible role="img" aria-label={templateTs1('creditBuilderPaidMark')}>
        <VANTUIcon
          name="GenericCheck"
          size="sxl"
          product="CreditBuilder"
          testID="cb-payment-completed-icon"
        />
      </Box>
    );
  }
  // Autopay will do it; whoever wants to can still be faster.
  const isQuiet = pocket.auto_pay !== undefined;
  return (
    <Button
      size="small"
      color={isQuiet ? 'gray' : getProductButtonColor('CreditBuilder')}
      onPress={openCreditBuilderRepaymentSheet}
      analytics={['CreditBuilderActivityAutoPayButton']}
      testID="credit-builder-activity-card-pay-button"
    >
      {templateTs1(isQuiet ? 'pay' : 'payNow')}
    </Button>
  );
}
