/*
 * Presses the button of the page under three sets of props and checks both its label and which of
 * the two ways out was taken.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { ApplicationNotApprovedPageTemplate } from './ApplicationNotApprovedPageTemplate';

/**
 * The mock prefix lets the hoisted jest.mock factory refer to this variable.
 */
const mockExit = jest.fn();
jest.mock('@/domain/onboarding/useExitOnboarding', () => ({
  useExitOnboarding: () => ({ exitOnboarding: mockExit }),
}));

const leave = jest.fn();
// Both mocks are shared by the rows, so calls left from one row would count in the next.
beforeEach(jest.clearAllMocks);

test.each([
  ['done', 'exits the onboarding', {}, 'Done', mockExit],
  ['its own words', 'exits the onboarding', { customActionText: 'Bye' }, 'Bye', mockExit],
  ['done', 'goes its own way', { customActionOnPress: leave }, 'Done', leave],
])('the button says %s and %s', async (_, __, props, label, expected) => {
  await renderInKit(<ApplicationNotApprovedPageTemplate title="Sorry" testID="page" {...props} />);
  await fireEvent.press(screen.getByText(label));
  // Keeps the mocks that were called, so the last row must give [leave] alone: a custom action
  // replaces the exit.
  expect([mockExit, leave].filter(({ mock }) => mock.calls.length > 0)).toEqual([expected]);
});
