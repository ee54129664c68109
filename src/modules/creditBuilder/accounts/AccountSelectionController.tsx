import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isAutoSavePocket } from '@/domain/banking/pockets/pocketRules';
import { isSystemGeneratedPocket } from '@/domain/transfers/accounts/accountKinds';
import { filterTransferLinkedAccountsByDirection } from '@/domain/transfers/accounts/linkedAccountRules';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { isBaseTransferAccountAvailable } from '@/domain/transfers/accounts/transferAccountSelectors';
import { useAccountLists } from '@/domain/transfers/accounts/useAccountLists';
import { type Direction, useOfferedAccounts } from '@/domain/transfers/accounts/useOfferedAccounts';
import { AccountChoice } from './AccountChoice';
import './strings';

type ControllerProps = {
  /** Which way the money goes. */
  direction: Direction;
  /** The account that is chosen now. */
  selected?: TransferAccount;
  hideUserPockets?: boolean;
  /** Said of accounts at other banks. */
  externalAccountDisclaimer?: string;
  onAccountCellPress: (account: TransferAccount) => void;
  onLinkNewAccountCellPress: () => void;
  testID: string;
};

/** The customer's pockets, banks and cards, of which one is chosen, and the way to a new one. */
export function AccountSelectionController(props: ControllerProps) {
  const { direction, selected, hideUserPockets = false, testID } = props;
  const lists = useAccountLists({ refetchOnMountOrArgChange: true });
  const { pockets, linkedAccounts, debitCards } = useOfferedAccounts(direction, {});
  const list = (accounts: TransferAccount[]) => (
    <Card variant="flat" role="radiogroup" marginBottom="m">
      {accounts.map((account, index) => (
        <AccountChoice
          key={account.id}
          account={account}
          isSelected={account.id === selected?.id}
          onChoose={() => props.onAccountCellPress(account)}
          borderBottom={index < accounts.length - 1}
          analytics={['CreditBuilderAccountSelection']}
          testID={`${testID}-account-${account.id}`}
        />
      ))}
    </Card>
  );
  if (lists.isLoading)
    return <CardSectionSkeleton numberOfCells={3} testID={`${testID}-skeleton`} />;

  const ownPockets = pockets.filter(
    (pocket) => !isAutoSavePocket(pocket) && (!hideUserPockets || isSystemGeneratedPocket(pocket)),
  );
  const outside = [
    ...filterTransferLinkedAccountsByDirection(linkedAccounts, direction),
    ...debitCards,
  ].filter((account) => isBaseTransferAccountAvailable(account));
  return (
    <>
      {lists.hasMissing ? (
        <LoadFailedCard
          title={templateTs1('payFromMissing')}
          onRetry={lists.retry}
          testID={`${testID}-missing`}
        />
      ) : null}
      {ownPockets.length > 0 ? (
        <>
          <SectionTitle size="small" title={templateTs1('accountSelectionOwn')} />
          {list(ownPockets)}
        </>
      ) : null}
      <SectionTitle size="small" title={templateTs1('accountSelectionOutside')} />
      {outside.length > 0 ? list(outside) : null}
      <LinkAccountCard
        title={templateTs1('accountSelectionLink')}
        onPress={props.onLinkNewAccountCellPress}
        testID={`${testID}-link-account`}
      />
      {props.externalAccountDisclaimer ? (
        <Text variant="title-xs-regular" color="contentSecondary" margin="s">
          {props.externalAccountDisclaimer}
        </Text>
      ) : null}
    </>
  );
}

type LinkAccountCardProps = { title: string; onPress: () => void; testID: string };

const LinkAccountCard = ({ title, onPress, testID }: LinkAccountCardProps) => (
  <Card variant="flat" testID={`${testID}-card`}>
    <SmallCell
      LeftmostColumn={<VANTUIcon name="AccountLinkedAccounts" size="sxl" product="Loans" />}
      LeftColumnPrimary={
        <Text variant="title-s-bold" testID={`${testID}-link`}>
          {title}
        </Text>
      }
      accessibilityLabel={title}
      onPress={onPress}
      analytics={['CreditBuilderLinkAccount']}
      testID={`${testID}-cell`}
    />
  </Card>
);
