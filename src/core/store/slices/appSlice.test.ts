import type { Action } from '@reduxjs/toolkit';
import { createStore } from '../createStore';
import { customerLeft } from '../customerLeft';
import {
  selectErrorModal,
  selectForcedUpdateTransactionFlag,
  selectIsToastQueued,
  selectIsWalletLiteMode,
} from './appSelectors';
import {
  addToastToQueue,
  hideErrorModal,
  removeToastFromQueue,
  setAppMode,
  setBulletins,
  setForcedUpdateTransactionFlag,
  showErrorModal,
} from './appSlice';
import {
  type Bulletin,
  selectAllBulletinsByBoardName,
  selectAllBulletinsByBoardNameAndPocketId,
  selectBulletinByBoardName,
} from './bulletins';

function after(...actions: Action[]) {
  const store = createStore();
  for (const action of actions) store.dispatch(action);
  return store.getState();
}

test('an error without texts of its own shows the general ones, whatever was shown before', () => {
  const own = {
    headerText: 'Card frozen',
    subheaderText: 'Unfreeze it first.',
    icon: 'CardFreeze',
  };
  const modal = selectErrorModal()(after(showErrorModal(own), showErrorModal({ product: 'Cash' })));
  expect(modal).toEqual({
    isVisible: true,
    headerText: 'Something went wrong',
    subheaderText: 'Please try again in a moment.',
    buttonText: 'OK',
    product: 'Cash',
  });
});

test('a hidden error keeps its texts for the fade-out', () => {
  const modal = selectErrorModal()(
    after(showErrorModal({ headerText: 'Card frozen' }), hideErrorModal()),
  );
  expect(modal).toMatchObject({ isVisible: false, headerText: 'Card frozen' });
});

test('the next customer finds nothing of the last one, but an error stays until it is read', () => {
  const state = after(
    setAppMode('walletLite'),
    addToastToQueue('a'),
    showErrorModal(),
    customerLeft(),
  );
  expect(selectIsWalletLiteMode()(state)).toBe(false);
  expect(selectIsToastQueued('a')(state)).toBe(false);
  expect(selectErrorModal()(state).isVisible).toBe(true);
});

test('a toast is queued once and can be removed twice', () => {
  const queued = after(addToastToQueue('a'), addToastToQueue('a'));
  expect(selectIsToastQueued('a')(queued)).toBe(true);
  const removed = after(addToastToQueue('a'), removeToastFromQueue('a'), removeToastFromQueue('a'));
  expect(selectIsToastQueued('a')(removed)).toBe(false);
});

test('pockets touched by two commands are both read anew', () => {
  const state = after(
    setForcedUpdateTransactionFlag({ spend: true }),
    setForcedUpdateTransactionFlag({ save: true }),
  );
  expect(selectForcedUpdateTransactionFlag(state)).toEqual({ spend: true, save: true });
});

describe('bulletins', () => {
  const bulletin = (id: string, displayScreens: string, pocketId?: string) =>
    ({ id, displayScreens, pocketId }) as Bulletin;
  const state = after(
    setBulletins([
      bulletin('1', 'HomeTab, loans'),
      bulletin('2', 'loans', 'p'),
      bulletin('3', 'x'),
    ]),
  );
  const ids = (bulletins: Bulletin[]) => bulletins.map(({ id }) => id);

  test('show on the boards they name', () => {
    expect(ids(selectAllBulletinsByBoardName('loans')(state))).toEqual(['1', '2']);
    expect(ids(selectAllBulletinsByBoardNameAndPocketId('loans', 'p')(state))).toEqual(['2']);
    expect(selectBulletinByBoardName('loans')(state)?.id).toBe('1');
    expect(selectBulletinByBoardName('HomeTabs')(state)).toBeUndefined();
  });

  test('give the same list to a selector made anew, so that screens do not render again', () => {
    expect(selectAllBulletinsByBoardName('loans')(state)).toBe(
      selectAllBulletinsByBoardName('loans')(state),
    );
  });
});
