import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import { SCOPES } from '@/core/session/claims';
import type { Session } from '@/core/session/types';
import { type AppStore, createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';

export type Products = Partial<Record<EnrollmentKey, 'ON' | 'OFF'>>;

const Nothing = () => null;

/** The store of the customer "me", whose accounts bear their products' names. */
export function storeOfCustomer(products: Products = { vantu_banking: 'ON' }) {
  const store = createStore();
  const enrollments = Object.fromEntries(
    Object.entries(products).map(([id, display_status]) => [id, { id, display_status }]),
  );
  store.dispatch(updateUserId('me'));
  const token = { scope: SCOPES.ACCOUNT_READY };
  store.dispatch(updateSession({ enrollments, token, userId: 'me' } as Session));
  return store;
}

/** Answers each request by how its path ends, and gives the addresses asked for. */
export function answerWith(replies: Record<string, unknown>) {
  const asked: URL[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const url = new URL((input as Request).url);
    asked.push(url);
    const reply = Object.entries(replies).find(([end]) => url.pathname.endsWith(end))?.[1];
    return reply === undefined ? Response.json({}, { status: 403 }) : Response.json(reply);
  });
  return asked;
}

/** Lets what is under way come to its end, for tests that run on fake timers. */
export async function settle() {
  for (let round = 0; round < 8; round++) await act(() => jest.advanceTimersByTimeAsync(20));
}

const Stack = createNativeStackNavigator();

/** Draws a part of the home screen, in an app that has the route `other` too. */
export async function showOnHome(Part: ComponentType, store: AppStore, other = 'Elsewhere') {
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  await renderInKit(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Balance" component={Part} />
          <Stack.Screen name={other} component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await settle();
  return {
    route: () => navigation.getCurrentRoute(),
    leave: () => act(async () => navigation.navigate(other)),
    comeBack: async () => {
      await act(async () => navigation.goBack());
      await settle();
    },
  };
}
