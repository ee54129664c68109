/*
 * Shows what a late payment leads to, with a button that goes on to the repayment page. The page
 * keeps no state: the loan's id comes in with the route and is only handed to the button, while
 * the texts are found by keys put together from a short list of names. The strings import
 * registers those texts before the page can render.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DelinquentLoanScreens } from './routes';
import { useOpenLoanRepayment } from './useOpenLoanRepayment';
import './strings';

type Props = NativeStackScreenProps<DelinquentLoanScreens, 'DelinquentLoanLearnMore'>;

/**
 * Each name yields two keys: NegativeImpact becomes
 * delinquentLoanLearnMoreSheetNegativeImpactTitle and the same with Body. A new entry therefore
 * needs both strings, and the order here is the order on the page.
 */
const CONSEQUENCES = ['AdditionalInterest', 'NegativeImpact', 'ReducedAccess'];

/** What a late payment leads to. */
export function DelinquentLoanLearnMore({ route }: Props) {
  useScreenFocusTimer(route.name);
  return (
    <ScrollLayout
      footer={<LoanPaymentButton pocketId={route.params.pocketId} />}
      testID="delinquent-loan-learn-more"
    >
      <Box paddingTop="m">
        <CopyHeader
          title={templateTs1('delinquentLoanLearnMoreSheetTitle')}
          subtitle={templateTs1('delinquentLoanLearnMoreSheetSubtitle')}
          testID="delinquent-loan-learn-more-header"
        />
      </Box>
      <Box paddingHorizontal="s" paddingBottom="m" gap="m">
        {CONSEQUENCES.map((consequence) => (
          <Box key={consequence} gap="tiny">
            <Text accessibilityRole="header" variant="body-s-bold" color="contentPrimary">
              {templateTs1(`delinquentLoanLearnMoreSheet${consequence}Title`)}
            </Text>
            <Text variant="title-s-regular" color="contentSecondary">
              {templateTs1(`delinquentLoanLearnMoreSheet${consequence}Body`)}
            </Text>
          </Box>
        ))}
      </Box>
    </ScrollLayout>
  );
}

/**
 * A component of its own, so that the hook for opening the repayment runs with the footer and gets
 * the id as a prop.
 */
function LoanPaymentButton({ pocketId }: { pocketId: string }) {
  // The screen name tells the repayment page where the payment was asked for. It is typed by the
  // routes of this stack, so a misspelt name does not compile.
  const openRepayment = useOpenLoanRepayment(pocketId, 'DelinquentLoanLearnMore');
  return (
    <Button
      variant="primary"
      color="productLoans"
      onPress={openRepayment}
      analytics={['DelinquentLoanLearnMorePayButton']}
      testID="delinquent-loan-learn-more-pay-button"
    >
      {templateTs1('payNow')}
    </Button>
  );
}
