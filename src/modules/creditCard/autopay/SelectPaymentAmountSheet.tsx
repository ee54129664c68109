import type { RefObject } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { AutopayType } from '@/domain/creditCard/endpoints';
import './strings';

const SHEET_HEIGHT = '50%';

/** What a payment can pay without a word from the customer. */
export const AMOUNT_ITEMS = [
  {
    id: 'BALANCE',
    label: 'creditCardAutopayPaymentAmountStatementBalanceTitle',
    description: 'creditCardAutopayPaymentAmountStatementBalanceDescription',
  },
  {
    id: 'MINIMUM_DUE',
    label: 'creditCardAutopayPaymentAmountMinDueTitle',
    description: 'creditCardAutopayPaymentAmountMinDueDescription',
  },
] as const;

const OTHER_AMOUNT = {
  id: 'CUSTOM',
  label: 'creditCardAutopayPaymentAmountOtherTitle',
  description: 'creditCardAutopayPaymentAmountOtherDescription',
} as const;

interface SelectPaymentAmountSheetProps {
  sheetRef: RefObject<SheetHandle | null>;
  selected: AutopayType;
  onSelect: (type: AutopayType) => void;
}

/** Asks how much of the bill is paid each month. */
export const SelectPaymentAmountSheet = (props: SelectPaymentAmountSheetProps) => (
  <ActionSheet
    actionSheetRef={props.sheetRef}
    snapPoints={[SHEET_HEIGHT]}
    hasHeader
    headerText={templateTs1('creditCardAutopayAmountLabel')}
    accessibilityLabel={templateTs1('creditCardAutopayAmountLabel')}
    analytics={['CreditCardAutopayAmountSheet']}
    testID="credit-card-autopay-amount-sheet"
  >
    <ActionSheetScrollLayout testID="credit-card-autopay-amount-sheet-layout">
      <Box role="radiogroup" aria-label={templateTs1('creditCardAutopayAmountLabel')}>
        {[...AMOUNT_ITEMS, OTHER_AMOUNT].map(({ id, label, description }) => (
          <RightCheckmarkCell
            key={id}
            leftColumnPrimaryLabel={templateTs1(label)}
            leftColumnSecondaryLabel={templateTs1(description)}
            multilineSecondaryLabel
            selected={props.selected === id}
            onChange={() => props.onSelect(id)}
            product="CreditCard"
            borderBottom={id !== 'CUSTOM'}
            analytics={['CreditCardAutopayAmount', { type: id }]}
            testID={`credit-card-autopay-amount-${id}`}
          />
        ))}
      </Box>
    </ActionSheetScrollLayout>
  </ActionSheet>
);
