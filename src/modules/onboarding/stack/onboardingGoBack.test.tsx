/*
 * Checks both ways back from an onboarding step: one page for a plain step, and a jump to the
 * review for an answer that is being corrected. The navigation is a small fake that records its
 * calls in `moves`, while the position in the visited pages comes from a real store. Each result
 * pairs the two, as a plain step back has to change both and a correction must leave the position
 * alone.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { Place } from '@/components/onboarding/ApplicationStack';
import { selectOnboardingState } from '@/core/onboarding/onboardingSelectors';
import { moveVisitedPagesPositionForward } from '@/core/onboarding/onboardingSlice';
import { createStore } from '@/core/store/createStore';
import { useOnboardingGoBack } from './useOnboardingGoBack';

async function goBackFrom(name: string, { below = [] as string[], editMode = false } = {}) {
  const store = createStore();
  // Moves the position from 0 to 1, so that a step back shows as 0 and an untouched history as 1.
  store.dispatch(moveVisitedPagesPositionForward());
  const { result } = await renderHook(useOnboardingGoBack, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  const moves: string[] = [];
  // The step itself is last, as the top of the stack, with the screens of `below` under it.
  const routes = [...below, name].map((route) => ({ name: route, key: route }));
  result.current.goBack({
    route: { name, key: name, params: { editMode } },
    navigation: {
      getState: () => ({ routes }),
      goBack: () => moves.push('back'),
      // Records the target's name, which can't be mixed up with the 'back' of a single step.
      popTo: (screen: string) => moves.push(screen),
    },
  } as unknown as Place);
  return { moves, position: selectOnboardingState(store.getState()).visitedPagesPosition };
}

test('the way back from a step is one page, in the history too', async () => {
  expect(await goBackFrom('IdentityScreen')).toEqual({ moves: ['back'], position: 0 });
});

test('a corrected answer leads back to the review, and leaves the history as it was', async () => {
  // Two reviews lie in the stack, and the expected one is the first in the hook's own list, not
  // the lowest in the stack.
  const below = ['PartnerApplicationReviewScreen', 'OrganicApplicationReviewScreen', 'EmailScreen'];
  expect(await goBackFrom('IdentityScreen', { below, editMode: true })).toEqual({
    moves: ['OrganicApplicationReviewScreen'],
    position: 1,
  });
  // With no review below there's nowhere to jump to: neither the screen nor the position changes.
  expect(await goBackFrom('IdentityScreen', { editMode: true })).toEqual({
    moves: [],
    position: 1,
  });
});
