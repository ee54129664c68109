/*
 * Renders small print and checks two things: a link whose words come as `copy` shows them and
 * opens its address, and a bullet list with no items draws nothing.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { Text } from '../atoms/Text';
import { openUrlInBrowser } from '../browser/openUrlInBrowser';
import { renderInKit } from '../testing/renderInKit';
import { BulletDisclaimer, DisclaimerBody } from './disclaimers';

// Automocking turns `openUrlInBrowser` into a recording stub, so the press opens no browser and
// the address it was given can be checked.
jest.mock('../browser/openUrlInBrowser');

test('links that came from the server show their words and open their page', async () => {
  await renderInKit(
    <Text>
      <DisclaimerBody
        disclaimerParts={['Read', { copy: 'our terms', url: 'https://tamlo.example/terms' }]}
      />
    </Text>,
  );
  await userEvent.press(screen.getByText('our terms'));
  expect(openUrlInBrowser).toHaveBeenCalledWith('https://tamlo.example/terms');
});

test('a list without items leaves no room behind', async () => {
  await renderInKit(<BulletDisclaimer bulletItems={[]} testID="list" />);
  expect(screen.queryByTestId('list')).toBeNull();
});
