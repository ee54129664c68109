import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints';
import type { LoanPocket } from '@/domain/loans/endpoints';
import './strings';

export type Debts = {
  creditLine?: Pick<BankingPocket, 'linked_account_id'>;
  loans: Pick<LoanPocket, 'name' | 'auto_pay'>[];
};

export type RemovalRefusal = { title: string; body: string; buttonText: string };

/** Why an account or card has to stay; nothing when it may go. */
export function findRemovalRefusal(
  id: string,
  accountName: string,
  { creditLine, loans }: Debts,
): RemovalRefusal | undefined {
  if (creditLine?.linked_account_id === id) {
    return {
      title: templateTs1('unlinkAccountCreditLineUnableHeader'),
      body: templateTs1('unlinkAccountCreditLineUnableSubHeader'),
      buttonText: templateTs1('close'),
    };
  }
  const paid = loans.find(({ auto_pay }) => auto_pay?.payment_source_id === id);
  if (!paid) return undefined;
  return {
    title: templateTs1('removeAccount'),
    body:
      loans.length === 1
        ? templateTs1('posLoanUnlinkAutopayAccountSingleLoanMessage', {
            accountName,
            loanName: paid.name,
          })
        : templateTs1('posLoanUnlinkAutopayAccountMultipleLoansMessage', { accountName }),
    buttonText: templateTs1('okUpperCase'),
  };
}
