import { type ReactNode, useState } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { PaymentAccountCell } from '@/components/paymentAccounts/PaymentAccountCell';
import { PaymentAccountSheet } from '@/components/paymentAccounts/PaymentAccountSheet';
import { usePaymentAccounts } from '@/components/paymentAccounts/usePaymentAccounts';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket, PocketAutoPay } from '@/domain/banking/endpoints';
import { selectLoanDefaultPaymentAccountId } from '@/domain/transfers/accounts/paymentAccounts';
import { selectTransferAccountById } from '@/domain/transfers/accounts/transferAccountSelectors';
import type { useAutopayAgreement } from './useAutopayAgreement';
import type { PocketAutopayControl } from './usePocketAutopay';
import './strings';

type ManageAutopayProps = {
  /** What is paid. */
  pocket: BankingPocket & { auto_pay?: PocketAutoPay };
  autopay: PocketAutopayControl;
  /** Absent while it loads. */
  agreement: ReturnType<typeof useAutopayAgreement>['agreement'];
  /** Where it isn't simply what is due: dollars, and the way to another amount. */
  amount?: number;
  children?: ReactNode;
  /** When the next payment is made. */
  nextDate?: string;
  product: ProductName;
  testID: string;
};

/** The switch for autopay, and the account that pays. */
export function ManageAutopay(props: ManageAutopayProps) {
  const { pocket, autopay, agreement, amount, nextDate, product, testID, children } = props;
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  const { list, account, isPayerGone, choose } = useAutopayAccount(pocket);
  return (
    <>
      <Card variant="flat">
        <SwitchCell
          leftColumnPrimaryLabel={templateTs1('autopayTitle')}
          leftColumnSecondaryLabel={
            autopay.isOn ? describeNextPayment(isPayerGone, nextDate) : undefined
          }
          value={autopay.isOn}
          onValueChange={(isWanted) => {
            if (!isWanted) autopay.askToTurnOff();
            else if (account && agreement) autopay.payFrom({ account, agreement, amount });
          }}
          disabled={autopay.isSaving || (!autopay.isOn && !(account && agreement))}
          product={product}
          analytics={['AutopaySwitch']}
          testID={`${testID}-toggle`}
        />
      </Card>
      {children}
      <SectionTitle size="small" title={templateTs1('payFromTitle')} testID={`${testID}-from`} />
      <Card variant="flat">
        <PaymentAccountCell
          transferAccount={account}
          isLoading={list.isLoading}
          // Another account would pay only under the agreement.
          onPress={autopay.isOn && !agreement ? undefined : openSheet}
          product={product}
          testID={`${testID}-account`}
        />
      </Card>
      {agreement ? <Agreement {...agreement} product={product} testID={testID} /> : null}
      <PaymentAccountSheet
        sheetRef={actionSheetRef}
        list={list}
        selectedId={account?.id}
        product={product}
        onSelect={(chosen) => {
          closeSheet();
          choose(chosen.id);
          const isOther = chosen.id !== pocket.auto_pay?.payment_source_id;
          if (autopay.isOn && isOther && agreement) {
            autopay.payFrom({ account: chosen, agreement, amount });
          }
        }}
      />
    </>
  );
}

function describeNextPayment(isPayerGone: boolean, date?: string): string | undefined {
  if (isPayerGone) return templateTs1('autopayPayerGone');
  return (
    date &&
    `${templateTs1('nextAutoPayTitle')}: ${toDateFormatInLocalTimezone(date, 'st_month_sn_day')}`
  );
}

/** What pays, or would if autopay were turned on. */
function useAutopayAccount(pocket: ManageAutopayProps['pocket']) {
  const userId = useAppSelector(selectUserId);
  const list = usePaymentAccounts(pocket);
  const suggestedId = useAppSelector(selectLoanDefaultPaymentAccountId(userId));
  const [chosenId, choose] = useState<string>();
  const paying = pocket.auto_pay?.payment_source_id;
  const account = list.accounts.find(({ id }) => id === (paying ?? chosenId ?? suggestedId));
  const payer = useAppSelector(selectTransferAccountById({ userId, accountId: paying }));
  return {
    list,
    account,
    /**
     * The card has expired since, or the bank's link has. A pocket that is only paused may still pay, and who can't see
     * all accounts can't tell.
     */
    isPayerGone: paying !== undefined && !account && !payer?.isPocketAccount && !list.hasMissing,
    choose,
  };
}

type AgreementProps = { display_name: string; path: string; product: ProductName; testID: string };

/** What the customer agrees to by the switch above it. */
const Agreement = ({ display_name, path, product, testID }: AgreementProps) => (
  <Text variant="title-xs-regular" color="contentSecondary" margin="s">
    {templateTs1('autopayAgreement')}{' '}
    <InlineLink
      product={product}
      onPress={() => openUrlInBrowser(path)}
      analytics={['AutopayAgreement']}
      testID={`${testID}-agreement`}
    >
      {display_name}
    </InlineLink>
    {templateTs1('dot')}
  </Text>
);
