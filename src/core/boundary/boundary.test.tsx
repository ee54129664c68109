import { NavigationContainer } from '@react-navigation/native';
import { act, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { BANKING_CARDS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { makeStack } from '@/core/navigation/makeStack';
import { navigationRef } from '@/core/navigation/navigationRef';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { Extras } from './Boundary';
import { Sections } from './Sections';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const { useGetCardQuery } = vantuApi.injectEndpoints({
  endpoints: (build) => ({
    getCard: build.query<{ owner: { name: string } }, void>({
      query: () => 'card',
      providesTags: [BANKING_CARDS_CACHE_TAG],
    }),
  }),
});

const store = createStore();
afterEach(() => act(() => void store.dispatch(customerLeft())));

let reply: object;
beforeEach(() => {
  reply = {};
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(reply));
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

function Card() {
  const { data } = useGetCardQuery();
  return data ? <Text>Card of {data.owner.name}</Text> : null;
}

/** Goes on reading the record that the card can't be drawn by. */
function Status() {
  return <Text>{useGetCardQuery().isSuccess ? 'Known' : 'Loading'}</Text>;
}

const Page = () => (
  <>
    <Sections>
      <Card />
      <Status />
    </Sections>
    <Extras>
      <Card />
      <Text>Offer</Text>
    </Extras>
  </>
);

test.each([
  ['a card', Page, ['Known', 'Offer'], 2],
  ['a page', Card, [], 1],
])(
  '%s that can’t be drawn leaves all else, and is there once its record is mended',
  async (_, Broken, rest, count) => {
    const Stack = makeStack({
      Home: () => null,
      Broken: { screen: Broken, options: { title: 'Cards' } },
    });
    await renderInKit(
      <Provider store={store}>
        <NavigationContainer ref={navigationRef}>
          <Stack />
        </NavigationContainer>
      </Provider>,
    );
    await act(async () => navigationRef.navigate('Broken' as never));
    expect(await screen.findAllByText(/can’t be shown right now/)).toHaveLength(1);
    for (const text of ['Cards', ...rest]) expect(screen.getByText(text)).toBeTruthy();

    const tryAgain = () => userEvent.press(screen.getByRole('button', { name: 'Try again' }));
    await tryAgain();
    expect(await screen.findByText(/can’t be shown right now/)).toBeTruthy();
    reply = { owner: { name: 'Anna' } };
    await tryAgain();
    expect(await screen.findAllByText('Card of Anna')).toHaveLength(count);

    await userEvent.press(screen.getByRole('button', { name: 'Back' }));
    expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
  },
);
