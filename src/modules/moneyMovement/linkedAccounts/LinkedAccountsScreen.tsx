import { Children, type ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { CardTitle } from 'vantu-ui/molecules/cards/CardTitle';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { Layout } from 'vantu-ui/templates/Layout';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ConfirmDialog } from '@/core/dialogs/ConfirmDialog';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LinkedAccountRow, SavedCardRow } from './LinkedAccountRows';
import { LinkedFinancialDevice } from './LinkedFinancialDevice';
import { RemovalDialogs } from './RemovalDialogs';
import { useLinkedAccountsScreen } from './useLinkedAccountsScreen';
import './strings';
import '../strings';

/** The customer's accounts and debit cards at other banks, to verify, to remove and to add to. */
export function LinkedAccountsScreen() {
  const { accounts, devices, cards, addCard, pendingDialog, ...screen } = useLinkedAccountsScreen();
  if (screen.hasFailed) {
    return (
      <ScrollLayout testID="linked-accounts">
        <LoadFailedCard
          title={templateTs1('linkedAccountsLoadFailedTitle')}
          testID="linked-accounts-load-failed"
        />
      </ScrollLayout>
    );
  }
  if (screen.isLoading) return <LinkedAccountsSkeleton />;
  return (
    <>
      <ScrollLayout enableRefresh onRefresh={screen.retry} product="Cash" testID="linked-accounts">
        <AccountSection
          title={templateTs1('linkedAccountsBanksTitle')}
          emptyText={templateTs1('linkedAccountsNoBanks')}
          addLabel={templateTs1('transferAddNewBankAccount')}
          onAdd={screen.linkBank}
          testID="linked-banks"
        >
          {accounts.map((account) => (
            <LinkedAccountRow
              key={account.linked_account_id}
              account={account}
              onPress={screen.getAccountActionForStatus(account)}
            />
          ))}
          {devices.map((device) => (
            <LinkedFinancialDevice
              key={device.financial_device_id}
              device={device}
              onDevicePress={screen.onDevicePress}
            />
          ))}
        </AccountSection>
        <AccountSection
          title={templateTs1('linkedAccountsCardsTitle')}
          emptyText={templateTs1('linkedAccountsNoCards')}
          addLabel={templateTs1('transferSheetAddCard')}
          onAdd={addCard}
          testID="linked-cards"
        >
          {cards.map((card, index) => (
            <SavedCardRow
              key={card.id}
              card={card}
              borderBottom={index < cards.length - 1 || addCard !== undefined}
              onPress={() => screen.onCardPress(card)}
            />
          ))}
        </AccountSection>
      </ScrollLayout>
      <RemovalDialogs {...screen.removalDialogs} />
      <ConfirmDialog
        visible={pendingDialog.isVisible}
        icon="AccountSupport"
        product="Cash"
        title={templateTs1('linkedAccountsPendingVerificationHeader')}
        body={templateTs1('linkedAccountsPendingVerificationSubHeader')}
        confirmButtonText={templateTs1('okay')}
        onConfirmPress={pendingDialog.close}
        onCloseButton={pendingDialog.close}
        testID="pending-verification-dialog"
      />
    </>
  );
}

export const LinkedAccountsSkeleton = () => (
  <Layout testID="linked-accounts-skeleton">
    <CardSectionSkeleton numberOfCells={1} testID="linked-banks-skeleton" />
    <CardSectionSkeleton numberOfCells={1} testID="linked-cards-skeleton" />
  </Layout>
);

interface AccountSectionProps {
  title: string;
  /** Stands where there are no rows. */
  emptyText: string;
  addLabel: string;
  /** Without it nothing can be added. */
  onAdd?: () => void;
  children: ReactNode;
  testID: string;
}

function AccountSection(props: AccountSectionProps) {
  const { title, emptyText, addLabel, onAdd, children, testID } = props;
  return (
    <>
      <Box marginHorizontal="s">
        <CardTitle title={title} testID={`${testID}-title`} />
      </Box>
      <Card testID={testID}>
        {Children.count(children) > 0 ? (
          children
        ) : (
          <Box paddingVertical="m" borderBottomWidth={onAdd ? 1 : 0} borderColor="borderSecondary">
            <Text variant="body-s-regular" color="contentSecondary">
              {emptyText}
            </Text>
          </Box>
        )}
        {onAdd ? (
          <SmallCell
            LeftmostColumn={<VANTUIcon name="GenericPlusCircle" size="sxl" product="Cash" />}
            leftColumnPrimaryLabel={addLabel}
            onPress={onAdd}
            testID={`${testID}-add`}
          />
        ) : null}
      </Card>
    </>
  );
}
