import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { LoanBankPage } from '@/components/posLoan/payment/LoanBankPages';
import { readMember } from '@/core/api/apiErrorPredicates';
import { hashSHA256HexEncodingSynchronous } from '@/core/encryption/hashSHA256';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLinkInAppLoanBankMutation } from '@/domain/posLoan/inApp/inAppLoanApi';
import { selectInAppLoanOffer } from '@/domain/posLoan/inApp/inAppLoanSelectors';
import { selectedOfferPaymentMethodsAllowed } from '@/domain/posLoan/posLoanOffers';
import type { InAppLoanRoutes } from '../routes';
import { usePayWith } from './usePayWith';
import './strings';

export { LoanBankInfoPage as PosLoanOnboardingAchManualInfoScreen } from '@/components/posLoan/payment/LoanBankPages';

type Props<Name extends keyof InAppLoanRoutes> = NativeStackScreenProps<InAppLoanRoutes, Name>;

const logger = baseLogger.extend('Pos Loan Onboarding');

/** Who was refused so often mistyped nothing. */
const MAX_REFUSALS = 2;

export function PosLoanOnboardingAchManualEntryScreen({
  navigation,
}: Props<'PosLoanOnboardingAchManualEntryScreen'>) {
  const posLoanId = useAppSelector(selectPosLoanId) ?? '';
  const userId = useAppSelector(selectUserId);
  const [link] = useLinkInAppLoanBankMutation();
  const { payWithNew } = usePayWith();
  const refusals = useRef(0);
  return (
    <LoanBankPage
      link={async ({ accountNumber, routingNumber }) => {
        const { data, error } = await link({
          pos_loan_id: posLoanId,
          user_id: userId,
          account_number: accountNumber,
          routing_number: routingNumber,
          idempotency_key:
            hashSHA256HexEncodingSynchronous(posLoanId + accountNumber + routingNumber) ?? '',
        });
        if (data) return payWithNew(data.linked_account.linked_account_id);
        logger.error('Failed command: Link Manual Account for POS Loan', { error, posLoanId });
        if (readMember(error, 'data', 'type') !== 'BANK_ACCOUNT_DECLINED') throw error;
        refusals.current += 1;
        navigation.navigate('PosLoanOnboardingAchManualErrorScreen', {
          canTryAgain: refusals.current < MAX_REFUSALS,
        });
      }}
      onInfo={() => navigation.navigate('PosLoanOnboardingAchManualInfoScreen')}
    />
  );
}

const TEST_ID = 'pos-loan-onboarding-ach-manual-error';

/** The bank account can't pay, and maybe its numbers weren't right. */
export function PosLoanOnboardingAchManualErrorScreen({
  navigation,
  route,
}: Props<'PosLoanOnboardingAchManualErrorScreen'>) {
  const { isDebitAllowed } = selectedOfferPaymentMethodsAllowed(
    useAppSelector(selectInAppLoanOffer),
  );
  const payOtherwise = isDebitAllowed
    ? ({
        onPress: () => navigation.navigate('PosLoanOnboardingDebitCardEntryScreen'),
        analytics: ['LoanManualAchLinkingFailedTryDebit'],
        children: templateTs1('posLoanOnboardingManualAchErrorPayWithDebitButton'),
      } as const)
    : ({
        onPress: () => navigation.popTo('PosLoanOnboardingPaymentMethodSelectionScreen'),
        analytics: ['LoanManualAchLinkingFailedTryOther'],
        children: templateTs1('posLoanChooseOtherMethod'),
      } as const);
  return (
    <Confirmation
      icon="AccountSupport"
      product="Loans"
      title={templateTs1('posLoanOnboardingManualAchErrorHeader')}
      subtitle={templateTs1('posLoanOnboardingManualAchErrorSubheader')}
      footer={
        route.params.canTryAgain ? (
          <>
            <Button
              color="productLoans"
              onPress={() => navigation.goBack()}
              analytics={['LoanManualAchLinkingFailedTryAgain']}
              testID={`${TEST_ID}-primary-button`}
            >
              {templateTs1('tryAgain')}
            </Button>
            <Button
              variant="tertiary"
              color="productLoans"
              {...payOtherwise}
              testID={`${TEST_ID}-tertiary-button`}
            />
          </>
        ) : (
          <Button color="productLoans" {...payOtherwise} testID={`${TEST_ID}-primary-button`} />
        )
      }
      testID={`${TEST_ID}-screen`}
    />
  );
}
