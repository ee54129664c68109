import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { CustomAmountModal } from '@/components/paySheet/CustomAmountModal';
import { toCurrencyFormat } from '@/core/format/currency';
import { useModal } from '@/core/hooks/useModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { AutopayType } from '@/domain/creditCard/endpoints';
import { formatDeviceNameWithNumber } from '@/domain/financialDevices/devices';
import { getAmountRefusal } from '../parts/getAmountRefusal';
import { PaymentSourceSheet } from './PaymentSourceSheet';
import { AMOUNT_ITEMS, SelectPaymentAmountSheet } from './SelectPaymentAmountSheet';
import type { AutopayForm } from './useAutopayForm';
import './strings';

/** What each payment pays, and from where. */
export function AutopayChoices({ form, disabled }: { form: AutopayForm; disabled: boolean }) {
  const { autopayType, otherAmount, choose, picker } = form;
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  const customAmount = useModal();
  const selectAmount = (type: AutopayType) => {
    closeSheet();
    if (type === 'CUSTOM') customAmount.open();
    else choose(type);
  };
  const icon = (name: 'GenericMoney' | 'MoneyMovementBank') => (
    <VANTUIcon name={name} size="sxl" color="productCreditCardPrimary" />
  );
  return (
    <>
      <Card>
        <SmallCell
          leftColumnPrimaryLabel={templateTs1('creditCardAutopayAmountLabel')}
          leftColumnSecondaryLabel={amountText(autopayType, otherAmount)}
          LeftmostColumn={icon('GenericMoney')}
          onPress={openSheet}
          disabled={disabled}
          borderBottom
          analytics={['CreditCardAutopayChangeAmount']}
          testID="credit-card-autopay-amount"
        />
        <SmallCell
          leftColumnPrimaryLabel={templateTs1('creditCardAutopaySourceLabel')}
          leftColumnSecondaryLabel={sourceText(form)}
          LeftmostColumn={icon('MoneyMovementBank')}
          onPress={picker.presentFinancialDeviceSheet}
          disabled={disabled}
          analytics={['CreditCardAutopayChangeSource']}
          testID="credit-card-autopay-source"
        />
      </Card>
      <SelectPaymentAmountSheet
        sheetRef={actionSheetRef}
        selected={autopayType}
        onSelect={selectAmount}
      />
      <CustomAmountModal
        isVisible={customAmount.isVisible}
        title={templateTs1('creditCardAutopayCustomAmountTitle')}
        product="CreditCard"
        amount={otherAmount}
        getRefusal={(amount) => getAmountRefusal(amount)}
        onSubmit={(amount) => {
          choose('CUSTOM', amount);
          customAmount.close();
        }}
        onClose={customAmount.close}
      />
      <PaymentSourceSheet picker={picker} />
    </>
  );
}

function sourceText({ picker: { selectedDevice }, isLoading }: AutopayForm): string {
  if (selectedDevice) return formatDeviceNameWithNumber(selectedDevice);
  return isLoading ? templateTs1('screenLoading') : templateTs1('creditCardAutopaySourceNone');
}

function amountText(type: AutopayType, otherAmount = 0): string {
  const item = AMOUNT_ITEMS.find(({ id }) => id === type);
  return item
    ? templateTs1(item.label)
    : templateTs1('creditCardAutopayPaymentAmountOtherSelected', {
        amount: toCurrencyFormat(otherAmount),
      });
}
