/*
 * Runs the hooks on one side of a transfer in a rendered component and checks whether they allow
 * it and with which error type. The rows pair cases that look alike but end differently, such as a
 * bank whose balance is unknown and one known to hold too little.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { cardAccount, linkedAccount, pocketAccount } from '@/domain/banking/accountsForTests';
import { type LegRuleResult, useDebitAFTRules, useFundingAccountBalanceRules } from './legRules';

/**
 * The default amount is a million so that the balance would refuse it; a row that allows it shows
 * that the balance was not held against it.
 */
const funds = (options: Partial<Parameters<typeof useFundingAccountBalanceRules>[0]>) =>
  useFundingAccountBalanceRules({ transferAmount: 1_000_000, isRecurrent: false, ...options });
const bank = linkedAccount();

// Each row holds a function instead of a result, because hooks can run only while a component
// renders.
test.each<[string, () => LegRuleResult, boolean, string | undefined]>([
  ['no account', () => funds({}), false, undefined],
  ['a later day', () => funds({ account: pocketAccount(), isRecurrent: true }), true, undefined],
  ['too little', () => funds({ account: pocketAccount() }), false, 'INSUFFICIENT_BALANCE'],
  ['a bank that didn’t tell', () => funds({ account: bank }), true, undefined],
  [
    'a bank that holds less',
    () => funds({ account: bank, externalAccountBalance: 10 }),
    false,
    'INSUFFICIENT_ACH_ACCOUNT_BALANCE',
  ],
  [
    'a card above its limit',
    () =>
      useDebitAFTRules({
        transferAmount: 5000,
        transferType: 'debit-card-to-pocket',
        fromAccount: cardAccount(),
      }),
    false,
    'DEBIT_AFT_LIMIT_EXCEEDED',
  ],
  [
    'a bank, which card limits don’t hold for',
    () =>
      useDebitAFTRules({
        transferAmount: 5000,
        transferType: 'external-to-pocket',
        fromAccount: bank,
      }),
    true,
    undefined,
  ],
])('%s', async (_case, useRules, allow, errorType) => {
  // A new store for each row keeps state from passing between them. The card hook needs the
  // Provider even for a bank, as it reads its limits before it looks at the transfer type.
  const store = createStore();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = await renderHook(useRules, { wrapper });
  // A missing account is refused without an error, so its type is undefined, just as for the rows
  // that are allowed.
  expect([result.current.allow, result.current.error?.errorType]).toEqual([allow, errorType]);
});
