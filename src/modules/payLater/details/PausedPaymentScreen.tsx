/*
 * Explains that payments on a loan are paused and offers two ways to learn more: a support chat in
 * the app and the lender's page in the browser. Both stand in the footer, outside LoadedLoan, and
 * need only the route and the config, so they are there while the loan loads or fails to. The
 * loan's card and timeline follow below the title once it is known.
 */
import { type RouteProp, useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterRoutes } from '../routes';
import { LoadedLoan } from './LoadedLoan';
import { LoanActivityTimeline } from './LoanActivityTimeline';
import { LoanDetailsCard } from './LoanDetailsCard';
import { useGetLoanById } from './useGetLoanById';
import './strings';

/**
 * Also the prefix of the button test IDs, so changing it renames those as well.
 */
const TEST_ID = 'paused-payment-screen';

type Props = { route: RouteProp<PayLaterRoutes, 'PausedPayment'> };

/** A loan whose payments the lender has paused, and who knows more about it. */
export const PausedPaymentScreen = ({ route }: Props) => (
  <ScrollLayout
    withoutGutter
    product="Loans"
    footer={
      <>
        <ContactSupportButton loanId={route.params.loanId} />
        <Button
          variant="tertiary"
          color="productLoans"
          accessibilityRole="link"
          onPress={() => openUrlInBrowser(config.VOSTREL_PAUSED_LOAN_URL)}
          analytics={['PausedPaymentGoToVostrel']}
          testID={`${TEST_ID}-go-to-vostrel`}
        >
          {templateTs1('pausedPaymenGoToVostrelLink')}
        </Button>
      </>
    }
    testID={TEST_ID}
  >
    <Box paddingHorizontal="gutter">
      <PageTitle
        title={templateTs1('pausedPaymentTitle')}
        subtitle={templateTs1('pausedPaymentSubtitle')}
        testID={TEST_ID}
      />
    </Box>
    <LoadedLoan query={useGetLoanById(route.params.loanId)}>
      {(loan) => (
        <>
          <LoanDetailsCard loan={loan} />
          <LoanActivityTimeline loan={loan} />
        </>
      )}
    </LoadedLoan>
  </ScrollLayout>
);

/**
 * Takes the id from the route and not from the loaded loan, so that the chat can be opened before
 * the loan has arrived.
 */
function ContactSupportButton({ loanId }: { loanId: string }) {
  const { navigate } = useNavigation();
  // As a const, the object keeps its literal types; otherwise origin and productType would widen
  // to plain strings and could no longer match a route that expects particular values.
  const params = {
    origin: 'PAUSED_PAYMENTS_SCREEN',
    productType: 'VANTU_PARTNER_POS_LOAN',
    productId: loanId,
  } as const;
  return (
    <Button
      color="productLoans"
      onPress={() => navigate('Profile', { screen: 'SupportChat', params })}
      analytics={['PausedPaymentContactSupportButton']}
      testID={`${TEST_ID}-contact-support`}
    >
      {templateTs1('contactSupport')}
    </Button>
  );
}
