/*
 * Checks when the savings tab celebrates, with a real store, a switchable focus and most of the
 * tab's parts rendered as nothing. One test follows the money put aside through the celebration
 * context, the other the checklist modal.
 */
import { act, screen } from '@testing-library/react-native';
import type { ScrollViewInstance } from 'react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { type Celebration, CelebrationContext } from '@/core/celebrations/useCelebration';
import { createStore } from '@/core/store/createStore';
import { setChecklistCompletedTask } from '@/core/store/slices/appSlice';
import { setShowSetAsideFundsSavingGoalCelebration } from '@/domain/creditBuilder/creditBuilderSlice';
import { Save } from './Save';

/**
 * Jest lifts mock factories above the imports and lets them refer to outer variables whose names
 * begin with "mock". The value is read when the hook runs, so a change takes effect at the next
 * render.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));
jest.mock('@/components/BulletinBoard', () => ({ BulletinBoard: () => null }));
jest.mock('./SaveBulletin', () => ({ SaveBulletin: () => null }));
jest.mock('./SavingsBalance', () => ({ SavingsBalance: () => null }));
jest.mock('./GoalList', () => ({ GoalList: () => null }));
jest.mock('./SetGoalCell', () => ({ SetGoalCell: () => null }));

/**
 * Builds the tab around one store, with spies for the celebration and for scrolling. comeBack
 * renders a fresh element with the same store, which makes Save read the focus again.
 */
async function open() {
  const store = createStore();
  const show = jest.fn((_: Celebration) => {});
  const scrollTo = jest.fn();
  const scrollViewRef = { current: { scrollTo } as unknown as ScrollViewInstance };
  const tab = () => (
    <Provider store={store}>
      <CelebrationContext value={{ show, showFromMilestone: () => false, close: () => {} }}>
        <Save scrollViewRef={scrollViewRef} />
      </CelebrationContext>
    </Provider>
  );
  const { rerender } = await renderInKit(tab());
  return { store, show, scrollTo, comeBack: () => rerender(tab()) };
}

test('money put aside is celebrated once the tab is in sight, and only then', async () => {
  mockIsFocused = false;
  const { store, show, scrollTo, comeBack } = await open();
  await act(() => store.dispatch(setShowSetAsideFundsSavingGoalCelebration(true)));
  expect(show).not.toHaveBeenCalled();

  // The first return brings the tab into sight; the second changes nothing and must not celebrate
  // again.
  mockIsFocused = true;
  await comeBack();
  await comeBack();
  expect(show).toHaveBeenCalledTimes(1);
  // The celebration is a spy that draws no dialog, so its close handler is called by hand.
  show.mock.lastCall?.[0].dialogContent.onClosePress?.();
  expect(scrollTo).toHaveBeenCalledTimes(1);
});

test('a new goal is celebrated as a step of the checklist; other steps are not', async () => {
  mockIsFocused = true;
  const { store } = await open();
  // A function, because the screen has to be searched anew after each dispatch.
  const modal = () => screen.queryByText('Done');
  await act(() => store.dispatch(setChecklistCompletedTask({ taskType: 'order-card' })));
  expect(modal()).toBeNull();
  await act(() => store.dispatch(setChecklistCompletedTask({ taskType: 'create-savings-goal' })));
  expect(modal()).not.toBeNull();
});
