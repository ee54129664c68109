import type { RouteProp } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CashAdvanceRoutes } from '../routes';
import { CashAdvanceDirectDepositInfoActionSheet } from './CashAdvanceDirectDepositInfoActionSheet';
import { CashAdvanceReviewAdvanceCard } from './CashAdvanceReviewAdvanceCard';
import { useReviewAdvance } from './useReviewAdvance';
import '../strings';

interface Props {
  route: RouteProp<CashAdvanceRoutes, 'CashAdvanceReviewAdvanceRequestScreen'>;
}

const TEST_ID = 'cash-advance-review';

/** The last page before the money comes: it says all that the customer agrees to. */
export function CashAdvanceReviewAdvanceRequestScreen({ route }: Props) {
  const { terms, hasFailed, canConfirm, confirm } = useReviewAdvance(route.params);
  const { actionSheetRef, openSheet } = useSheet();
  if (hasFailed) {
    return (
      <ScrollLayout testID={`${TEST_ID}-screen`}>
        <LoadFailedCard
          title={templateTs1('cashAdvanceLoadFailedTitle')}
          testID={`${TEST_ID}-load-failed`}
        />
      </ScrollLayout>
    );
  }
  return (
    <ScrollLayout
      footer={
        <Box gap="s">
          <Text variant="title-xs-regular" color="contentSecondary" textAlign="center">
            {terms.dueDate
              ? templateTs1('cashAdvanceReviewAgreementText', {
                  total: terms.total,
                  date: terms.dueDate,
                })
              : templateTs1('cashAdvanceReviewAgreementUndatedText', { total: terms.total })}
          </Text>
          <CarefulButton
            color="productCash"
            disabled={!canConfirm}
            onPress={confirm}
            analytics={['CashAdvanceReviewConfirm']}
            testID={`${TEST_ID}-confirm`}
          >
            {templateTs1('cashAdvanceReviewButton', { amount: terms.amount })}
          </CarefulButton>
        </Box>
      }
      testID={`${TEST_ID}-screen`}
    >
      <CashAdvanceReviewAdvanceCard terms={terms} />
      <Box alignItems="center">
        <Link
          label={templateTs1('cashAdvanceReviewLink')}
          product="Cash"
          onPress={openSheet}
          analytics={['CashAdvanceReviewHowToPayBack']}
          testID={`${TEST_ID}-how-to-pay-back`}
        />
      </Box>
      <CashAdvanceDirectDepositInfoActionSheet
        actionSheetRef={actionSheetRef}
        testID={`${TEST_ID}-direct-deposit`}
      />
    </ScrollLayout>
  );
}
