import { screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { TamloDealsBanner } from './TamloDealsBanner';

jest.mock('@/core/flags/booleanFlags');

test.each([
  [false, 'Get $10 in points when you spend $50. See terms'],
  [true, 'Spend $50 and get $10 back in points. See terms'],
])('names the offer in whole dollars (new onboarding: %s)', async (isNew, text) => {
  jest.mocked(useBooleanFlag).mockReturnValue(isNew);
  await renderInKit(<TamloDealsBanner />);
  expect(screen.getByTestId('tamlo-deal-banner-banner-text')).toHaveTextContent(text);
});
