/*
 * Turns canceled pay-later loans into bulletins that the customer can close for good. The exported
 * component filters the loans by status and age; each CanceledLoan then looks up in storage
 * whether its bulletin was closed before.
 */
import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { toCurrencyFormat } from '@/core/format/currency';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useSeenMarker } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getTrueTime } from '@/core/time/backEndTime';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import type { PayLaterLoan } from '@/domain/payLater/endpoints';
import { getIsLoanCanceled } from '@/domain/payLater/payLaterRules';
import './strings';

/** On other devices, too, nobody hears of it much later. */
const NEWS_FOR_MS = 60 * DAY_IN_MS;

/**
 * A loan settled 59 days ago is news, one settled exactly 60 days ago no longer. An unreadable
 * date gives NaN, which compares as false, so that loan is left out.
 */
const isNews = ({ loan_settled_at = '' }: PayLaterLoan) =>
  getTrueTime() - Date.parse(loan_settled_at) < NEWS_FOR_MS;

/** Tell of loans that ended unused, such as with a barcode that ran out, until the customer closes them. */
export const CanceledLoanBulletins = ({ loans = [] }: { loans?: PayLaterLoan[] }) =>
  loans
    .filter((loan) => getIsLoanCanceled(loan) && isNews(loan))
    .map((loan) => <CanceledLoan key={loan.loan_id} loan={loan} />);

/**
 * A component for each loan, because marker and route are hooks and can't be called inside the map
 * callback.
 */
function CanceledLoan({ loan }: { loan: PayLaterLoan }) {
  const { loan_id: loanId, down_payment_amount: paid } = loan;
  const userId = useAppSelector(selectUserId);
  // The key names user and loan, so closing one bulletin keeps those of other loans, and of other
  // customers on the same device.
  const { isLoading, isFirstTime, markAsSeen } = useSeenMarker(
    `${userId}:SEEN_CANCELED_LOAN:${loanId}`,
  );
  const open = useOpenRoute('PayLater', { screen: 'CompletedLoanDetails', params: { loanId } });
  // Waits for storage, or a bulletin closed earlier would flash up at each start.
  if (isLoading || !isFirstTime) return null;
  // A down payment of 0 is treated like none: the text then mentions no money going back.
  return (
    <Bulletin
      header={templateTs1('payLaterCanceledTitle')}
      subheader={
        paid
          ? templateTs1('payLaterCanceledPaid', { amount: toCurrencyFormat(paid) })
          : templateTs1('payLaterCanceledText')
      }
      product="Loans"
      buttonText={templateTs1('payLaterCanceledButton')}
      onPress={open}
      onClose={markAsSeen}
      analytics={['PayLaterCanceledBulletin']}
      testID="pay-later-canceled"
    />
  );
}
