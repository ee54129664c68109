import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { getProductColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { AccountChoices } from '@/components/paymentAccounts/AccountChoices';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import type { FundingAccount } from './useFundingAccount';
import './strings';

interface SourceStepProps {
  title: string;
  funding: FundingAccount;
  product: ProductName;
  onSelect: (account: TransferAccount) => void;
  /** Absent where cards don't help. */
  onAddCard?: () => void;
}

const TEST_ID = 'asset-transfer-source-selector';

export function SourceStep({ title, funding, product, onSelect, onAddCard }: SourceStepProps) {
  const color = (variant: 'Primary' | 'PrimaryAlpha') =>
    getProductColor({ product, variant }).themeColorKey;
  return (
    <>
      <AccountChoices
        title={title}
        list={funding.list}
        selectedId={funding.account?.id}
        onSelect={onSelect}
        product={product}
        analyticsOf={({ id }) => ['CashDeposit', { selectedAccount: id }]}
        testID={TEST_ID}
        cellTestID={`${TEST_ID}-account-cell-`}
      />
      {onAddCard ? (
        <SmallCell
          LeftmostColumn={
            <CircleWell color={color('PrimaryAlpha')} testID="link-debit-card-circle-well">
              <VANTUIcon
                name="AccountLinkedAccounts"
                size="xl"
                color={color('Primary')}
                testID="link-debit-card-icon"
              />
            </CircleWell>
          }
          leftColumnPrimaryLabel={templateTs1('assetTransferAddCard')}
          onPress={onAddCard}
          analytics={['AssetTransferLinkDebitCard']}
          testID="link-debit-card-cell"
        />
      ) : null}
    </>
  );
}
