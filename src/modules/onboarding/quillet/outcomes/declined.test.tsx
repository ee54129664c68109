/*
 * Renders the denied page for each context and checks its title and its number of buttons. The
 * name Nadia is passed every time, though only the check title shows it.
 */
import { screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import type { QuilletContext } from '@/core/onboarding/OnboardingState';
import { QuilletOnboardingApplicationDeniedPresentation } from './QuilletOnboardingApplicationDeniedScreen';

jest.mock('@/domain/onboarding/useExitOnboarding', () => ({ useExitOnboarding: () => ({}) }));

test.each<[QuilletContext, string, number]>([
  ['CHECK', 'Nadia, we can’t open an account for you', 1],
  ['GENERIC', 'We can’t open an account for you', 1],
  ['GLOBAL_TRANSFER', 'We can’t send your transfer', 0],
])('who came for %s and is declined reads “%s”', async (context, title, buttons) => {
  await renderInKit(
    <QuilletOnboardingApplicationDeniedPresentation context={context} firstName="Nadia" />,
  );
  expect(screen.getByText(title)).toBeOnTheScreen();
  // queryAllByRole gives an empty list where getAllByRole would throw, which the case with 0
  // buttons needs.
  expect(screen.queryAllByRole('button')).toHaveLength(buttons);
});
