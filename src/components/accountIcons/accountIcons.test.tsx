/*
 * Checks the pocket pictures at their edges: ids that the tables don't know, and a pocket that
 * competes with a requested icon.
 */
import { screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { pocketAccount } from '@/domain/banking/accountsForTests';
import { getIconColorFromId, getIconFromId } from './GoalIcon';
import { PocketAvatar } from './PocketAvatar';
import { TransferIcon } from './TransferIcon';

test('a goal keeps its place when its icon is from a newer app', async () => {
  // Plain objects inherit 'constructor', so a look-up that didn't check for own keys would find
  // something here.
  expect([getIconFromId('constructor'), getIconColorFromId('colorZ')]).toEqual([
    undefined,
    undefined,
  ]);
  const { account } = pocketAccount({ pocket_icon_config: { icon: 'Rocket', color: 'colorZ' } });
  await renderInKit(<PocketAvatar pocket={account} withCircleWell testID="goal" />);
  expect(screen.getByTestId('goal-icon')).toBeOnTheScreen();
});

test('a pocket is shown as itself, whatever icon is asked for', async () => {
  // A Saving pocket shows its emoji only when it isn't the default one.
  const pocket = pocketAccount({ type: 'Saving', is_default: false, pocket_emoji: '🚲' });
  await renderInKit(<TransferIcon transferAccount={pocket} iconName="CardCard" />);
  expect(screen.getByText('🚲')).toBeOnTheScreen();
});
