/*
 * Presses the controls of a carousel card inside a working navigator and checks which screen comes
 * up. The press helper renders the card as the Discover screen beside three empty ones, finds a
 * button by its name, and returns the name of the route that is current afterwards.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import type { Target } from '@/core/navigation/Target';
import type { DiscoverCarouselCard } from '@/domain/discover/DiscoverCarouselCard';
import { renderVantuUpsCarouselCard } from './VantuUpsCarouselCard';

const Stack = createNativeStackNavigator();
const Nothing = () => null;
/**
 * The cast lets the tests use screen names that the app's own type needn't know.
 */
const to = (name: string) => [name] as unknown as Target;

/** Presses one control of a card, and tells where that has led. */
async function press(name: string, more: Partial<DiscoverCarouselCard>) {
  const navigation = createNavigationContainerRef();
  const item: DiscoverCarouselCard = {
    id: 'cash',
    analytics: ['Card'],
    brandEyebrow: 'vantucash',
    header: 'Cash at the register',
    subheader: '',
    ctaText: 'Pay in',
    secondCtaText: 'Take out',
    ...more,
  };
  await renderInKit(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Discover">{() => renderVantuUpsCarouselCard({ item })}</Stack.Screen>
        {['About', 'PayIn', 'TakeOut'].map((each) => (
          <Stack.Screen key={each} name={each} component={Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Only the start has to match, because the spoken label of a card button goes on with the
  // subject, as in "Pay in, Cash at the register".
  await fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${name}`) }));
  return navigation.getCurrentRoute()?.name;
}

const three = {
  route: to('About'),
  primaryRoute: to('PayIn'),
  secondaryRoute: to('TakeOut'),
};

// In the last case the button has no target of its own and falls back to the route of the card.
test.each([
  ['the title', 'Cash at the register', three, 'About'],
  ['the first button', 'Pay in', three, 'PayIn'],
  ['the second button', 'Take out', three, 'TakeOut'],
  ['the only button', 'Pay in', { route: to('About') }, 'About'],
])('%s leads where it says', async (_, name, card, place) => {
  expect(await press(name, card)).toBe(place);
});

test('a press does what the card does, and nothing leads to a place that isn’t there', async () => {
  const onPress = jest.fn();
  // The navigator has no screen called Missing, so the second button must stay away although the
  // card has a text for it.
  const card = { onPress, secondaryRoute: to('Missing') };
  expect(await press('Pay in', card)).toBe('Discover');
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Take out')).toBeNull();
});
