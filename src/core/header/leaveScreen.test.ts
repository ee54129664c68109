import { type HeaderNavigation, leaveScreen, type NavigationAction } from './leaveScreen';

test.each<[NavigationAction, boolean, boolean, string]>([
  ['go-back', true, true, 'back'],
  ['go-back', false, true, 'to the top'],
  ['go-to-parent', true, true, 'out of the flow'],
  ['go-to-parent', true, false, 'to the top'],
  ['pop-to-top', true, true, 'to the top'],
])('%s, with a way back: %s, out of the flow: %s, leads %s', (action, canGoBack, canLeave, way) => {
  const steps: string[] = [];
  const parent: HeaderNavigation = {
    canGoBack: () => canLeave,
    goBack: () => steps.push('out of the flow'),
    getParent: () => undefined,
  };
  const navigation: HeaderNavigation = {
    canGoBack: () => canGoBack,
    goBack: () => steps.push('back'),
    getParent: () => parent,
    popToTop: () => steps.push('to the top'),
  };
  leaveScreen(navigation, action);
  expect(steps).toEqual([way]);
});

test('a navigator without a stack stays where it is', () => {
  const goBack = jest.fn();
  leaveScreen({ canGoBack: () => false, goBack, getParent: () => undefined }, 'go-back');
  expect(goBack).not.toHaveBeenCalled();
});
