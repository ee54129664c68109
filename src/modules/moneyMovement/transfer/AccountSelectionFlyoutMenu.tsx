import { useState } from 'react';
import {
  renderDebitAccountItem,
  renderLinkedAccountItem,
  renderPocketItem,
} from '@/components/flyout/accountItems';
import { FlyoutItem } from '@/components/flyout/FlyoutItem';
import { FlyoutMenu } from '@/components/flyout/FlyoutMenu';
import { FlyoutSection } from '@/components/flyout/FlyoutSection';
import { useAccountMenuMeasures } from '@/components/flyout/useAccountMenuMeasures';
import { useRepeatFailedReads } from '@/core/api/repeatFailedReads';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import {
  type Direction,
  type Sides,
  useOfferedAccounts,
} from '@/domain/transfers/accounts/useOfferedAccounts';
import { useTransferPermissions } from '@/domain/transfers/rules/useTransferPermissions';
import { useOutsideLists } from '../useOutsideLists';
import '../strings';
import './strings';
import '@/core/layout/strings';

interface AccountSelectionFlyoutMenuProps {
  /** The side that an account is chosen for. */
  direction: Direction;
  /** What is chosen so far. */
  sides: Sides;
  /** The other side stays as it is, so that its account can't be chosen for this one. */
  isOtherFixed: boolean;
  offersLinkedAccounts: boolean;
  top: number;
  onAccountSelected: (accountId: string) => void;
  onVerifyAccountSelected: (accountId: string) => void;
  onDismiss: () => void;
}

/** Drops from the account cell of a transfer form, and lists what can take its place. */
export function AccountSelectionFlyoutMenu(props: AccountSelectionFlyoutMenuProps) {
  const { direction, sides, top } = props;
  const selectedAccountId = sides[direction]?.id;
  const permissions = useTransferPermissions();
  const offered = useOfferedAccounts(
    direction,
    props.isOtherFixed ? { ...sides, [direction]: undefined } : sides,
  );
  const { banks, cards } = useOutsideLists();
  const repeat = useRepeatFailedReads();
  const row = (account: TransferAccount) => ({
    ...permissions,
    direction,
    selectedAccountId,
    onAccountSelected: props.onAccountSelected,
    onVerifyAccountSelected: props.onVerifyAccountSelected,
    testID: `transfer-${direction}-${account.id}`,
  });

  const sections = [
    {
      name: 'pockets',
      header: templateTs1('transferFlyoutPocketsHeader'),
      accounts: offered.pockets,
      items: offered.pockets.map((account) =>
        renderPocketItem({ ...row(account), transferAccount: account }),
      ),
    },
    {
      name: 'banks',
      header: templateTs1('transferFlyoutBanksHeader'),
      accounts: offered.linkedAccounts,
      items: props.offersLinkedAccounts
        ? [
            ...insteadOf(banks, templateTs1('transferBanksNotLoaded'), repeat),
            ...offered.linkedAccounts.map((account) =>
              renderLinkedAccountItem({ ...row(account), transferAccount: account }),
            ),
          ]
        : [],
    },
    {
      name: 'cards',
      header: templateTs1('transferFlyoutCardsHeader'),
      accounts: offered.debitCards,
      items: [
        ...insteadOf(cards, templateTs1('transferCardsNotLoaded'), repeat),
        ...offered.debitCards.map((account) =>
          renderDebitAccountItem({ ...row(account), transferAccount: account }),
        ),
      ],
    },
  ].filter(({ items }) => items.length > 0);

  const holdsSelected = ({ accounts }: { accounts: TransferAccount[] }) =>
    accounts.some(({ id }) => id === selectedAccountId);
  const [expanded, setExpanded] = useState(
    () => (sections.find(holdsSelected) ?? sections[0])?.name,
  );
  const { menu, section } = useAccountMenuMeasures(top, sections.length);

  return (
    <FlyoutMenu
      show
      accessibilityLabel={templateTs1('transferChooseAccount')}
      onDismiss={props.onDismiss}
      {...menu}
      testID={`transfer-${direction}-menu`}
    >
      {sections.map(({ name, header, items }) => (
        <FlyoutSection
          key={name}
          header={header}
          isExpanded={name === expanded}
          onToggle={() => setExpanded(name === expanded ? undefined : name)}
          scrollViewStyle={section}
          testID={`transfer-${direction}-${name}`}
        >
          {items}
        </FlyoutSection>
      ))}
    </FlyoutMenu>
  );
}

/** Tells of a list that couldn't be loaded, which a press loads again. */
const insteadOf = (
  { isMissing, isLoading }: ReturnType<typeof useOutsideLists>['banks'],
  text: string,
  repeat: () => void,
) =>
  isMissing
    ? [
        <FlyoutItem
          key={text}
          isChildItem
          labelPrimary={text}
          labelSecondary={templateTs1('loadFailedRetry')}
          disabled={isLoading}
          onPress={repeat}
        />,
      ]
    : [];
