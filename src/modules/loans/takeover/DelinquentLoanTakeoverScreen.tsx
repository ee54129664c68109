/*
 * Tells the customer that a loan payment is late and offers to pay it or to read more. The route
 * says which loan and which alert level it is about, while the loan itself is looked up in the
 * store, so the page follows changes to the loan list. The level picks the wording and sets a
 * lower limit for the days counted, and the loan's own figures fill in the weeks and the summary.
 * Once the loan is in the list with nothing overdue, the page closes itself.
 */
import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { RowList } from 'vantu-ui/molecules/Row';
import {
  ButtonsContainer,
  PrimaryButton,
  TertiaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { selectAllPosLoanPockets } from '@/domain/loans/loanPocketSelectors';
import { receivableOf } from '@/domain/loans/loanRules';
import { numberToWord } from '@/domain/loans/loanStatus';
import type { DelinquentLoanScreens } from './routes';
import { DAYS_LATE } from './useDelinquentLoanAlert';
import { useOpenLoanRepayment } from './useOpenLoanRepayment';
import './strings';

type Props = NativeStackScreenProps<DelinquentLoanScreens, 'DelinquentLoanTakeoverScreen'>;

/**
 * Every test id on this page starts with this, as in delinquent-loan-takeover-pay.
 */
const TEST_ID = 'delinquent-loan-takeover';

/** Tells of a payment that is late, in words that fit how late it is. */
export function DelinquentLoanTakeoverScreen({ navigation, route }: Props) {
  const { pocketId, delinquentLoanAlert } = route.params;
  const openRepayment = useOpenLoanRepayment(pocketId, route.name);
  useScreenFocusTimer(route.name);
  // The inner selector gives the user id from which the outer one is made, so a change of user
  // also changes the list.
  const loans = useAppSelector(selectAllPosLoanPockets(useAppSelector(selectUserId)));
  const loan = loans.find(({ pocket_id }) => pocket_id === pocketId);
  // Zero has two meanings here: the loan is not in the list, or nothing on it is overdue. The
  // check for isPaid tells them apart by asking for the loan as well.
  const daysNow = receivableOf(loan)?.oldest_overdue_payment_offset_days ?? 0;
  // The count never falls below the level the page was opened for. At the fourteen-day level with
  // no loan loaded, the larger of 0 and 14 gives 14, so the title speaks of 2 weeks. With 30 days
  // overdue it is 30, and 30 / 7 rounds down to 4 weeks.
  const daysLate = Math.max(daysNow, DAYS_LATE[delinquentLoanAlert]);
  // The list may follow a payment only now. "Pay now" would then pay the next installment.
  const isPaid = loan !== undefined && daysNow === 0;
  // Asks for focus too, so the page does not go back while another one lies on top of it; the
  // check is made again when it regains focus. A loan that is not in the list does not count as
  // paid, so an empty list leaves the notice open.
  useLeadOn(useIsFocused() && isPaid, navigation.goBack);
  return (
    <ModularInterstitial
      product="Loans"
      HeaderIllustration={<LargeIcon name="GenericWarningTriangle" containerHeight={200} />}
      Header={
        <Headline
          size="large"
          title={templateTs1(`delinquentLoanTakeoverTitle${delinquentLoanAlert}`, {
            weeks: numberToWord(Math.floor(daysLate / 7)).toLowerCase(),
          })}
          subtitle={templateTs1(`delinquentLoanTakeoverSubtitle${delinquentLoanAlert}`)}
          testID={`${TEST_ID}-headline`}
        />
      }
      Body={loan && <LateLoanSummary loan={loan} testID={`${TEST_ID}-loan`} />}
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={openRepayment}
            analytics={['DelinquentLoanTakeoverPayButton']}
            testID={`${TEST_ID}-pay`}
          >
            {templateTs1('payNow')}
          </PrimaryButton>
          <TertiaryButton
            onPress={() => navigation.navigate('DelinquentLoanLearnMore', { pocketId })}
            analytics={['DelinquentLoanTakeoverLearnMoreButton']}
            testID={`${TEST_ID}-learn-more`}
          >
            {templateTs1('learnMore')}
          </TertiaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}

/** Which loan it is about, and since when it is late. */
function LateLoanSummary({ loan, testID }: { loan: LoanPocket; testID: string }) {
  // Undefined when the loan has no receivable or no overdue date.
  const dueSince = receivableOf(loan)?.oldest_overdue_payment_date;
  // The value of the second row stays undefined without a date, so the formatter is never called
  // with nothing.
  const rows = [
    { label: templateTs1('delinquentLoanTakeoverLoan'), value: loan.name },
    {
      label: templateTs1('delinquentLoanTakeoverDueSince'),
      value: dueSince && toDateFormatInLocalTimezone(dueSince, 'lt_month_sn_day_lex'),
    },
  ];
  // Rows without a value are filtered out, so without a due date the card shows the name of the
  // loan alone.
  return (
    <Card variant="flat" marginHorizontal="m" paddingVertical="s" testID={testID}>
      <RowList data={rows.filter(({ value }) => value)} />
    </Card>
  );
}
