import type { Bulletin } from '@/core/app/Bulletin';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { findDelinquentLoan, findPartnerLoanIdByPLoanId } from '@/domain/payLater/findLoan';
import { selectAllActiveLoans } from '@/domain/payLater/payLaterSelectors';
import { usePayLaterBulletinState } from '@/domain/payLater/usePayLaterBulletinState';
import { accountBulletin, type BulletinOptions, linkIntoApp } from './accountBulletin';
import './strings';

/** The gravest first. */
const TEXTS = [
  {
    when: 'isLoanInDebtCollection',
    header: 'delinquentLoanTitleDueNow',
    subheader: 'delinquentLoanSubtitleMissedSeveralPayments',
  },
  {
    when: 'isLoanRolledOver',
    header: 'delinquentLoanTitleOverdue',
    subheader: 'delinquentLoanSubtitleMissedLastPayment',
  },
  {
    when: 'isLoanDelinquent',
    header: 'delinquentLoanTitleLate',
    subheader: 'delinquentLoanSubtitleAvoidLateFees',
  },
] as const;

export function usePayLaterBulletinDelinquency(options: BulletinOptions = {}) {
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const loans = useAppSelector((state) => selectAllActiveLoans(state, { accountId }));
  const loanId = findDelinquentLoan(loans)?.loan_id;
  const partnerLoanId = loanId && findPartnerLoanIdByPLoanId(loanId, loans);
  const loanState = usePayLaterBulletinState({ loanId });
  const texts = TEXTS.find(({ when }) => loanState[when]);
  if (!partnerLoanId || !texts) return { bulletin: undefined, visible: false };

  const bulletin: Bulletin = {
    ...accountBulletin('Loans', options),
    id: 'payLaterDelinquencyBulletin',
    header: templateTs1(texts.header),
    subheader: templateTs1(texts.subheader),
    buttonText: templateTs1('payLaterPayNowCTAText'),
    link: linkIntoApp(`link/pay-later/${encodeURIComponent(partnerLoanId)}?make_payment=true`),
    image: 'CardLostStolen',
  };
  return { bulletin, visible: true };
}
