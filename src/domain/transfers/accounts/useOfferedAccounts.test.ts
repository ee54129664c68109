import { pocketAccount } from '@/domain/banking/accountsForTests';
import { chooseAccount } from './useOfferedAccounts';

const checking = pocketAccount();
const goal = pocketAccount({ pocket_id: 'goal', type: 'Saving' });

test('picking the account of the other side turns the transfer round', () => {
  const sides = { from: checking, to: goal };
  expect(chooseAccount(sides, 'from', 'goal')).toEqual({ from: 'goal', to: 'checking' });
  expect(chooseAccount(sides, 'to', 'bank')).toEqual({ from: 'checking', to: 'bank' });
  expect(chooseAccount({}, 'to', 'goal')).toEqual({ from: '', to: 'goal' });
});
