import { screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { cardAccount, linkedAccount } from '@/domain/banking/accountsForTests';
import { renderDebitAccountItem, renderLinkedAccountItem } from './accountItems';
import { FlyoutItem } from './FlyoutItem';
import { FlyoutBox } from './FlyoutMenu';
import { FlyoutSection } from './FlyoutSection';

const bank = (status: Parameters<typeof linkedAccount>[0]) => ({
  transferAccount: linkedAccount(status),
});
const may = { userCanTransferFromLinkedAccount: true, userCanTransferFromDebitAccount: true };
const mayNot = { userCanTransferFromLinkedAccount: false, userCanTransferFromDebitAccount: false };

test.each([
  ['an active bank account', bank({}), may, 'selected'],
  ['one to verify', bank({ status: 'SAME_DAY_MICRO_DEPOSIT_PENDING' }), may, 'to verify'],
  ['one under review', bank({ status: 'MANUAL_REVIEW_PENDING' }), may, undefined],
  ['one that gives no money', bank({ permissions: ['ODFI_PUSH'] }), may, undefined],
  ['one the customer may not use', bank({}), mayNot, undefined],
  ['a card', { card: cardAccount() }, may, 'selected'],
  // It is the transfer that says why.
  ['a card the customer may not use', { card: cardAccount() }, mayNot, 'selected'],
  ['a card that is being updated', { card: cardAccount({}, 'UPDATING') }, may, undefined],
  [
    'a card that has expired',
    { card: cardAccount({ expiry_month: 1, expiry_year: 20 }) },
    may,
    undefined,
  ],
  ['a card of another network', { card: cardAccount({ network: 'DISCOVER' }) }, may, undefined],
])('a press on %s as a source', async (_, account, permissions, expected) => {
  let outcome: string | undefined;
  const row = {
    ...permissions,
    direction: 'from' as const,
    onAccountSelected: () => {
      outcome = 'selected';
    },
    onVerifyAccountSelected: () => {
      outcome = 'to verify';
    },
  };
  await renderInKit(
    'card' in account
      ? renderDebitAccountItem({ ...row, transferAccount: account.card })
      : renderLinkedAccountItem({ ...row, ...account }),
  );
  await userEvent.press(screen.getByRole('button'));
  expect(outcome).toBe(expected);
});

test('a section that is closed shows its header only', async () => {
  const section = (isExpanded: boolean) => (
    <FlyoutBox>
      <FlyoutSection header="Other banks" isExpanded={isExpanded} onToggle={() => {}}>
        <FlyoutItem labelPrimary="Fairway" />
      </FlyoutSection>
    </FlyoutBox>
  );
  const { rerender } = await renderInKit(section(false));
  expect(screen.queryByText('Fairway')).toBeNull();
  await rerender(section(true));
  expect(screen.getByText('Fairway')).toBeTruthy();
});

test('a menu takes nothing but rows', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const render = () =>
    renderInKit(
      <FlyoutBox>
        <Text>Fairway</Text>
      </FlyoutBox>,
    );
  await expect(render()).rejects.toThrow(
    'FlyoutBox only accepts FlyoutItem, FlyoutSection children.',
  );
});
