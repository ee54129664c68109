import { useNavigation } from '@react-navigation/native';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import type { useAccountLists } from '@/domain/transfers/accounts/useAccountLists';
import { AccountChoice } from './AccountChoice';
import './strings';

type ControllerProps = {
  accounts: TransferAccount[];
  /** How far they are known. */
  lists: ReturnType<typeof useAccountLists>;
  /** The account that is chosen now. */
  selected?: TransferAccount;
  /** Said of accounts at other banks. */
  externalAccountDisclaimer?: string;
  onAccountCellPress: (account: TransferAccount) => void;
  testID: string;
};

/** The customer's pockets, banks and cards, of which one is chosen, and the way to a new one. */
export function AccountSelectionController(props: ControllerProps) {
  const { accounts, lists, selected, testID, onAccountCellPress, externalAccountDisclaimer } =
    props;
  const { navigate } = useNavigation();
  const list = (choices: TransferAccount[]) => (
    <Card variant="flat" role="radiogroup" marginBottom="m">
      {choices.map((account, index) => (
        <AccountChoice
          key={account.id}
          account={account}
          isSelected={account.id === selected?.id}
          onChoose={() => onAccountCellPress(account)}
          borderBottom={index < choices.length - 1}
          analytics={['CreditBuilderAccountSelection']}
          testID={`${testID}-account-${account.id}`}
        />
      ))}
    </Card>
  );
  if (lists.isLoading)
    return <CardSectionSkeleton numberOfCells={3} testID={`${testID}-skeleton`} />;

  const ownPockets = accounts.filter(({ isPocketAccount }) => isPocketAccount);
  const outside = accounts.filter(({ isPocketAccount }) => !isPocketAccount);
  return (
    <>
      {lists.hasMissing ? (
        <LoadFailedCard title={templateTs1('payFromMissing')} testID={`${testID}-missing`} />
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
        onPress={() => navigate('Plaid', { action: 'LINK' })}
        testID={`${testID}-link-account`}
      />
      {externalAccountDisclaimer ? (
        <Text variant="title-xs-regular" color="contentSecondary" margin="s">
          {externalAccountDisclaimer}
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
