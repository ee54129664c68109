import { useState } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { selectLoanDefaultPaymentAccountId } from '@/domain/transfers/accounts/paymentAccounts';
import { PaymentAccountCell } from '../accounts/PaymentAccountCell';
import { PaymentAccountSheet } from '../accounts/PaymentAccountSheet';
import { useLoanPaymentAccounts } from '../accounts/useLoanPaymentAccounts';
import type { useAutopayAgreement } from './useAutopayAgreement';
import { useLoanAutopay } from './useLoanAutopay';
import './strings';

type LoanManageAutoPayWidgetProps = {
  loan: LoanPocket;
  /** Absent while it loads. */
  agreement: ReturnType<typeof useAutopayAgreement>['agreement'];
};

/** The switch for autopay, and the account that pays. */
export function LoanManageAutoPayWidget({ loan, agreement }: LoanManageAutoPayWidgetProps) {
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  const { list, account, choose } = useAutopayAccount(loan);
  const autopay = useLoanAutopay(loan);
  // Until the store has taken the money, the dates may still change.
  const hasDate = autopay.isOn && loan.pos_loan_terms?.is_fully_settled === true;
  const next = hasDate ? loan.loan_payment_summary?.next_due_date : undefined;
  return (
    <>
      <Card variant="flat">
        <SwitchCell
          leftColumnPrimaryLabel={templateTs1('autopayTitle')}
          leftColumnSecondaryLabel={
            next &&
            `${templateTs1('nextAutoPayTitle')}: ${toDateFormatInLocalTimezone(next, 'st_month_sn_day')}`
          }
          multilineSecondaryLabel
          value={autopay.isOn}
          onValueChange={(isWanted) => {
            if (!isWanted) autopay.askToTurnOff();
            else if (account && agreement) autopay.payFrom({ account, agreement });
          }}
          disabled={autopay.isSaving || (!autopay.isOn && !(account && agreement))}
          product="Loans"
          analytics={['LoanAutopaySwitch']}
          testID="loan-autopay-toggle"
        />
      </Card>
      <SectionTitle
        size="small"
        title={templateTs1('loanPayFromTitle')}
        testID="loan-autopay-from"
      />
      <Card variant="flat">
        <PaymentAccountCell
          transferAccount={account}
          isLoading={list.isLoading}
          // Another account would pay only under the agreement.
          onPress={autopay.isOn && !agreement ? undefined : openSheet}
          product="Loans"
          testID="loan-autopay-account"
        />
      </Card>
      {agreement ? <Agreement {...agreement} /> : null}
      <PaymentAccountSheet
        sheetRef={actionSheetRef}
        list={list}
        selectedId={account?.id}
        onSelect={(chosen) => {
          closeSheet();
          choose(chosen.id);
          const isOther = chosen.id !== loan.auto_pay?.payment_source_id;
          if (autopay.isOn && isOther && agreement) autopay.payFrom({ account: chosen, agreement });
        }}
      />
    </>
  );
}

/** What pays the loan, or would if autopay were turned on. */
function useAutopayAccount(loan: LoanPocket) {
  const userId = useAppSelector(selectUserId);
  const list = useLoanPaymentAccounts(loan);
  const suggestedId = useAppSelector(selectLoanDefaultPaymentAccountId(userId));
  const [chosenId, choose] = useState<string>();
  const paying = loan.auto_pay?.payment_source_id;
  const account = list.accounts.find(({ id }) => id === (paying ?? chosenId ?? suggestedId));
  return { list, account, choose };
}

/** What the customer agrees to by the switch above it. */
const Agreement = ({ display_name, path }: { display_name: string; path: string }) => (
  <Text variant="title-xs-regular" color="contentSecondary" margin="s">
    {templateTs1('loanAutopayAgreement')}{' '}
    <InlineLink
      product="Loans"
      onPress={() => openUrlInBrowser(path)}
      analytics={['LoanAutopayAgreement']}
      testID="loan-autopay-agreement"
    >
      {display_name}
    </InlineLink>
    {templateTs1('dot')}
  </Text>
);
