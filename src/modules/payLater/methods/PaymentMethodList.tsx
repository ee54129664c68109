import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { LoadFailedMessage } from '@/core/layout/LoadFailedMessage';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterPaymentMethod } from '@/domain/payLater/endpoints';
import { payLaterApi } from '@/domain/payLater/payLaterApi';
import {
  getFundingSourceSecondaryLabel,
  getPayLaterPaymentMethodId,
  getPaymentMethodName,
  isBankAccount,
} from '@/domain/payLater/paymentMethods';
import '@/core/layout/strings';
import './strings';

export type PaymentMethods = {
  list: PayLaterPaymentMethod[];
  isLoading: boolean;
  hasFailed: boolean;
};

interface PaymentMethodListProps {
  methods: PaymentMethods;
  selected?: PayLaterPaymentMethod;
  onSelect: (method: PayLaterPaymentMethod) => void;
  /** Opens the page on which a card or an account is added. */
  onAdd: (page: 'LinkDebitCard' | 'LinkBankAccountPlaid') => void;
}

/** What can pay a loan, and the ways to add to it. */
export function PaymentMethodList({ onAdd, ...choice }: PaymentMethodListProps) {
  const canLinkBank = useAppSelector(selectPosLoanAchLinkingEnabled);
  return (
    <Box paddingBottom="m">
      <Methods {...choice} />
      {canLinkBank ? (
        <SmallCell
          LeftmostColumn={<LoanIcon name="AccountLinkedAccounts" />}
          leftColumnPrimaryLabel={templateTs1('financialDeviceLinkBankAccount')}
          borderBottom
          onPress={() => onAdd('LinkBankAccountPlaid')}
          testID="link-bank-account-plaid-cell"
        />
      ) : null}
      <SmallCell
        LeftmostColumn={<LoanIcon name="AccountLinkedAccounts" />}
        leftColumnPrimaryLabel={templateTs1('linkedAccountsAddNewDebitCardText')}
        onPress={() => onAdd('LinkDebitCard')}
        testID="link-debit-card-cell"
      />
    </Box>
  );
}

function Methods({ methods, selected, onSelect }: Omit<PaymentMethodListProps, 'onAdd'>) {
  const { list, isLoading, hasFailed } = methods;
  if (isLoading)
    return ['first', 'second'].map((key) => <SmallCell key={key} skeleton borderBottom />);
  if (hasFailed) {
    return (
      <LoadFailedMessage
        title={templateTs1('loanMethodsLoadFailed')}
        buttonColor={getProductButtonColor('Loans')}
        testID="loan-methods-failed"
      />
    );
  }
  if (list.length === 0) {
    return (
      <ListMessage
        title={templateTs1('loanMethodsNone')}
        text={templateTs1('loanMethodsNoneText')}
        testID="loan-methods-none"
      />
    );
  }
  return (
    <Box role="radiogroup" aria-label={templateTs1('loanMethodsTitle')}>
      {list.map((method) => {
        const id = getPayLaterPaymentMethodId(method);
        return (
          <RightCheckmarkCell
            key={id}
            LeftmostColumn={
              <LoanIcon name={isBankAccount(method) ? 'MoneyMovementBank' : 'CardCard'} />
            }
            leftColumnPrimaryLabel={getPaymentMethodName(method)}
            multilinePrimaryLabel
            leftColumnSecondaryLabel={getFundingSourceSecondaryLabel(method)}
            multilineSecondaryLabel
            selected={id === getPayLaterPaymentMethodId(selected)}
            onChange={() => onSelect(method)}
            product="Loans"
            borderBottom
            analytics={['PayLaterPaymentMethod']}
            testID={`loan-method-${id}`}
          />
        );
      })}
    </Box>
  );
}

const LoanIcon = ({ name }: { name: IconName }) => (
  <VANTUIcon name={name} size="sxl" color="productLoansPrimary" />
);

/** Whether loans can be paid from an account at another bank. Home keeps the answer loaded. */
function selectPosLoanAchLinkingEnabled(state: RootState): boolean {
  const select = payLaterApi.endpoints.getPosLoanFeatures.select({ userId: selectUserId(state) });
  return select(state).data?.ACH_LINKING === 'AVAILABLE';
}
