import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { DisclaimerText } from 'vantu-ui/molecules/disclaimers';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { AutopayStatusWidget } from '@/components/autopay/AutopayStatusWidget';
import { FactCell } from '@/components/FactCell';
import { PaymentAccountCell } from '@/components/paymentAccounts/PaymentAccountCell';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { toCurrencyFormat } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectAllCreditBuilderPockets,
  useDefaultCreditBuilderPocket,
} from '@/domain/creditBuilder/creditBuilderSelectors';
import { creditBuilderStatusOf } from '@/domain/creditBuilder/creditBuilderStatus';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import { useCreditBuilderSavings } from '@/domain/creditBuilder/useCreditBuilderSavings';
import { selectTransferAccountById } from '@/domain/transfers/accounts/transferAccountSelectors';
import { getPocketAccountName } from '@/domain/transfers/texts/pocketAccountName';
import { usePayoutAccount } from '../accounts/usePayoutAccount';
import { LoadedAccount } from '../LoadedAccount';
import type { CreditBuilderDetailRoutes } from '../routes';
import './strings';

const TEST_ID = 'credit-builder-settings';

type Props = StaticScreenProps<CreditBuilderDetailRoutes['CreditBuilderSettings']>;

/** How the account is paid, where its savings go and what it is. */
export const CreditBuilderSettingsScreen = ({ route: { params } }: Props) => (
  <LoadedAccount pocketId={params.pocketId} testID={TEST_ID}>
    {(pocket) => <Settings pocket={pocket} chosenPayoutId={params.payoutDestinationId} />}
  </LoadedAccount>
);

type SettingsProps = { pocket: CreditBuilderPocket; chosenPayoutId?: string };

function Settings({ pocket, chosenPayoutId }: SettingsProps) {
  const { navigate } = useNavigation();
  const { isSent } = useCreditBuilderSavings(pocket);
  const { pocketIds } = useDefaultCreditBuilderPocket();
  const hasEarlierAccounts = useAppSelector(selectAllCreditBuilderPockets(pocketIds)).length > 1;
  const isOpen = pocket.credit_builder_loan_terms?.loan_status === 'ACTIVE';
  const pocketId = pocket.pocket_id;
  return (
    <ScrollLayout testID={TEST_ID}>
      <SectionTitle size="small" title={templateTs1('creditBuilderSettingsPayments')} />
      {isOpen ? <CreditBuilderAutopayStatusWidget pocket={pocket} /> : null}
      <Card variant="flat">
        <SmallCell
          LeftmostColumn={<VANTUIcon name="AccountStatements" size="sxl" product="CreditBuilder" />}
          leftColumnPrimaryLabel={templateTs1('creditBuilderSettingsActivity')}
          onPress={() =>
            navigate('CreditBuilderDetail', {
              screen: 'CreditBuilderPaymentActivity',
              params: { pocketId },
            })
          }
          borderBottom={hasEarlierAccounts}
          analytics={['CreditBuilderSettingsActivity']}
          testID={`${TEST_ID}-activity`}
        />
        {hasEarlierAccounts ? (
          <SmallCell
            LeftmostColumn={
              <VANTUIcon name="GenericHourglass" size="sxl" product="CreditBuilder" />
            }
            leftColumnPrimaryLabel={templateTs1('creditBuilderSettingsHistory')}
            onPress={() => navigate('CreditBuilderDetail', { screen: 'CreditBuilderHistory' })}
            analytics={['CreditBuilderSettingsHistory']}
            testID={`${TEST_ID}-history`}
          />
        ) : null}
      </Card>
      {isSent ? null : <PayoutChoice pocket={pocket} chosenId={chosenPayoutId} />}
      <SectionTitle size="small" title={templateTs1('creditBuilderSettingsAccount')} />
      <Facts pocket={pocket} />
      <DisclaimerText marginTop="m">{templateTs1('bankServicesDisclaimer')}</DisclaimerText>
    </ScrollLayout>
  );
}

type PayoutChoiceProps = { pocket: CreditBuilderPocket; chosenId?: string };

function PayoutChoice({ pocket, chosenId }: PayoutChoiceProps) {
  const { navigate } = useNavigation();
  const { account, isLoading } = usePayoutAccount(pocket, chosenId);
  return (
    <>
      <SectionTitle size="small" title={templateTs1('creditBuilderSettingsPayout')} />
      <Card variant="flat">
        <PaymentAccountCell
          label={templateTs1('creditBuilderSettingsPayoutLabel')}
          transferAccount={account}
          isLoading={isLoading}
          onPress={() =>
            navigate('CreditBuilderDetail', {
              screen: 'CreditBuilderPayoutMethod',
              params: { pocketId: pocket.pocket_id, selectedPayoutAccountId: account?.id },
            })
          }
          product="CreditBuilder"
          testID={`${TEST_ID}-payout`}
        />
      </Card>
    </>
  );
}

function useAccount(accountId?: string) {
  const userId = useAppSelector(selectUserId);
  return useAppSelector(selectTransferAccountById({ userId, accountId }));
}

/** Whether the credit builder pays itself, and the way to change that. */
function CreditBuilderAutopayStatusWidget({ pocket }: { pocket: CreditBuilderPocket }) {
  const { navigate } = useNavigation();
  const { pocket_id: pocketId, auto_pay, credit_builder_payment_summary: summary } = pocket;
  // Of a late payment the day is past, and autopay makes the one after it.
  const nextDate = summary?.due_status === 'OVERDUE' ? undefined : summary?.due_date;
  return (
    <AutopayStatusWidget
      isAutoPayEnabled={auto_pay !== undefined}
      paymentAccount={useAccount(auto_pay?.payment_source_id)}
      nextAutoPayDate={auto_pay && nextDate}
      onPress={() =>
        navigate('CreditBuilderDetail', {
          screen: 'CreditBuilderAutopaySettings',
          params: { pocketId },
        })
      }
      product="CreditBuilder"
      marginBottom="xs"
    />
  );
}

/** Nothing for what isn't known. */
function Facts({ pocket }: { pocket: CreditBuilderPocket }) {
  const { paidMonths } = creditBuilderStatusOf(pocket, false);
  const { isSent, amount, sentAt } = useCreditBuilderSavings(pocket);
  const { account: payoutAccount } = usePayoutAccount(pocket);
  const { loan_status, installments, accepted_date, maturity_date, customer_facing_loan_id } =
    pocket.credit_builder_loan_terms ?? {};
  const facts = [
    [isSent ? 'SavedInAll' : 'Saved', amount !== undefined && toCurrencyFormat(amount)],
    ['SentTo', isSent && payoutAccount && getPocketAccountName(payoutAccount)],
    ['SentOn', sentAt && toDateFormatInLocalTimezone(sentAt, 'st_month_sn_day_ln_year')],
    [
      'Paid',
      installments &&
        templateTs1('creditBuilderSettingsPaidOf', { paid: paidMonths, all: installments }),
    ],
    [
      'Opened',
      accepted_date && toDateFormatInLocalTimezone(accepted_date, 'st_month_sn_day_ln_year'),
    ],
    [
      'Ends',
      // Of an account that was closed before, the last payment isn't made any more.
      loan_status !== 'CANCELED' &&
        maturity_date &&
        toDateFormatInLocalTimezone(maturity_date, 'st_month_sn_day_ln_year'),
    ],
    ['Number', customer_facing_loan_id],
  ] as const;
  const known = facts.flatMap(([name, value]) => (value ? [{ name, value }] : []));
  return (
    <Card variant="flat">
      {known.map(({ name, value }, index) => (
        <FactCell
          key={name}
          label={templateTs1(`creditBuilderSettings${name}`)}
          value={value}
          isLast={index === known.length - 1}
          testID={`${TEST_ID}-${name}`}
        />
      ))}
    </Card>
  );
}
