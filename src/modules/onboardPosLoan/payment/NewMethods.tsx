import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectedOfferPaymentMethodsAllowed } from '@/domain/posLoan/posLoanOffers';
import { selectPosLoanApplicationSelectedOfferV2 } from '@/domain/posLoan/posLoanSelectors';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import './strings';

/** The ways to add what the chosen offer takes. */
export function NewMethods() {
  const offer = useAppSelector(selectPosLoanApplicationSelectedOfferV2);
  const { isAchAllowed, isDebitAllowed } = selectedOfferPaymentMethodsAllowed(offer);
  const { open } = useNextPosLoanPage();
  return (
    <>
      {isDebitAllowed ? (
        <SmallCell
          LeftmostColumn={<VANTUIcon name="CardCard" size="sxl" product="Loans" />}
          leftColumnPrimaryLabel={templateTs1('posLoanAddDebitCard')}
          borderBottom={isAchAllowed}
          onPress={() => open({ name: 'PosLoanOnboardingDebitCardEntryScreen' })}
          analytics={['PosLoanAddDebitCard']}
          testID="pos-loan-add-debit-card"
        />
      ) : null}
      {isAchAllowed ? (
        <SmallCell
          LeftmostColumn={<VANTUIcon name="MoneyMovementBank" size="sxl" product="Loans" />}
          leftColumnPrimaryLabel={templateTs1('posLoanAddBankAccount')}
          onPress={() => open({ name: 'PosLoanOnboardingAchManualEntryScreen' })}
          analytics={['PosLoanAddBankAccount']}
          testID="pos-loan-add-bank-account"
        />
      ) : null}
    </>
  );
}
