import { useNavigation } from '@react-navigation/native';
import type { RefObject } from 'react';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { AccountChoices } from './AccountChoices';
import type { PaymentAccounts } from './usePaymentAccounts';
import './strings';

type PaymentAccountSheetProps = {
  sheetRef: RefObject<SheetHandle | null>;
  list: PaymentAccounts;
  selectedId?: string;
  product: ProductName;
  onSelect: (account: TransferAccount) => void;
  /** Where a new one is added in another way than for moving money. */
  onAddBank?: () => void;
  onAddCard?: () => void;
};

const TEST_ID = 'payment-account-sheet';

/** Asks which account pays. */
export function PaymentAccountSheet(props: PaymentAccountSheetProps) {
  const { sheetRef, list, selectedId, product, onSelect, onAddBank, onAddCard } = props;
  const title = templateTs1('payFromTitle');
  return (
    <ActionSheet
      actionSheetRef={sheetRef}
      snapPoints={['60%']}
      hasHeader
      headerText={title}
      accessibilityLabel={title}
      analytics={['PaymentAccountSheet']}
      testID={TEST_ID}
    >
      <ActionSheetScrollLayout testID={`${TEST_ID}-layout`}>
        <AccountChoices
          title={title}
          list={list}
          selectedId={selectedId}
          onSelect={onSelect}
          product={product}
          testID={TEST_ID}
        />
        <NewAccounts
          product={product}
          onAddBank={onAddBank}
          onAddCard={onAddCard}
          close={() => sheetRef.current?.close()}
        />
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}

type NewAccountsProps = Pick<PaymentAccountSheetProps, 'product' | 'onAddBank' | 'onAddCard'> & {
  close: () => void;
};

/** The ways to an account that isn't in the list yet. */
function NewAccounts({ product, close, onAddBank, onAddCard }: NewAccountsProps) {
  const { navigate } = useNavigation();
  const addBank = onAddBank ?? (() => navigate('Plaid', { action: 'LINK' }));
  const addCard =
    onAddCard ??
    (() => navigate('DebitCard', { screen: 'AddDebitCardScreen', params: { product } }));
  const after = (open: () => void) => () => {
    close();
    open();
  };
  const icon = <VANTUIcon name="GenericPlusCircle" size="sxl" product={product} />;
  return (
    <>
      <SmallCell
        LeftmostColumn={icon}
        leftColumnPrimaryLabel={templateTs1('payFromAddBank')}
        onPress={after(addBank)}
        borderBottom
        testID={`${TEST_ID}-add-bank`}
      />
      <SmallCell
        LeftmostColumn={icon}
        leftColumnPrimaryLabel={templateTs1('payFromAddCard')}
        onPress={after(addCard)}
        testID={`${TEST_ID}-add-card`}
      />
    </>
  );
}
