import { Divider } from 'vantu-ui/atoms/Divider';
import { XSmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetAccountAutopayQuery } from '@/domain/creditCard/creditCardApi';
import type { CreditCardAccount } from '@/domain/creditCard/endpoints';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import './strings';

type AutopayCellProps = { account: CreditCardAccount; testID: string };

/** Whether the bill is paid by itself, and when next; leads to where that is changed. */
export function AutopayCell({ account, testID }: AutopayCellProps) {
  const { is_autopay_enrolled: isOn, user_features } = account;
  const accountId = useCreditCardAccountId();
  const { currentData } = useGetAccountAutopayQuery(
    { account_id: accountId ?? '' },
    { skip: !accountId || !isOn },
  );
  const openSettings = useOpenRoute('CreditCardSettingsStack', {
    screen: 'CreditCardAutopaySettings',
  });
  const next = toDateFormatInLocalTimezone(currentData?.next_payment_date ?? '', 'st_month_sn_day');
  const on = next
    ? templateTs1('creditCardSummaryAutopayNext', { date: next })
    : templateTs1('creditCardSummaryAutopayOn');
  return (
    <>
      <Divider marginTop="s" />
      <XSmallCell
        leftColumnPrimaryLabel={templateTs1('creditCardSummaryAutopay')}
        rightColumnPrimaryLabel={isOn ? on : templateTs1('creditCardSummaryAutopayOff')}
        chevron={user_features?.can_set_up_autopay}
        onPress={user_features?.can_set_up_autopay ? openSettings : undefined}
        analytics={['CreditCardSummaryAutopay']}
        testID={testID}
      />
    </>
  );
}
