import AsyncStorage from '@react-native-async-storage/async-storage';
import { type FoundPlace, injectedGooglePlacesApi } from '@/core/forms/addressEntry/placesApi';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { calculateDistance, createLocationBasedReward } from './locationBasedReward';

const HERE = { latitude: 36, longitude: -94 };
const KEY = 'me:NEARBY_SEARCH_LAST_QUERY';
const METRES_PER_DEGREE = 111_194.93;

const place = (changes: Partial<FoundPlace> & { metres?: number } = {}): FoundPlace => ({
  name: 'Ridgeway Fuel',
  types: ['gas_station'],
  business_status: 'OPERATIONAL',
  user_ratings_total: 50,
  geometry: { location: { lat: 36 + (changes.metres ?? 0) / METRES_PER_DEGREE, lng: -94 } },
  ...changes,
});

let searched: string[];
function answer(replies: Record<string, { status: string; candidates?: FoundPlace[] }>) {
  searched = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    const category = new URL((request as Request).url).searchParams.get('input') ?? '';
    searched.push(category);
    return Response.json({ candidates: [], ...replies[category] });
  });
}

const create = (merchantCategories = ['gas_station', 'restaurant']) =>
  createLocationBasedReward({ userCoordinates: HERE, merchantCategories, range: 1000 });

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await AsyncStorage.clear();
  const store = createStore();
  store.dispatch(updateUserId('me'));
  vantuStore.setStore(store);
});
afterEach(() => {
  // Its answers are kept for a day, and so would be the test.
  vantuStore.store.dispatch(injectedGooglePlacesApi.util.resetApiState());
  jest.restoreAllMocks();
});

test.each<[string, Partial<FoundPlace> & { metres?: number }, boolean]>([
  ['is well known', {}, true],
  ['hardly anybody knows', { user_ratings_total: 49 }, false],
  ['nobody has rated', { user_ratings_total: undefined }, false],
  ['is closed now', { opening_hours: { open_now: false } }, false],
  ['has closed for good', { business_status: 'CLOSED_PERMANENTLY' }, false],
  ['is of another kind', { types: ['bank'] }, false],
  ['lies just within reach', { metres: 1799 }, true],
  ['lies just out of reach', { metres: 1801 }, false],
])('a merchant who %s', async (_, changes, isChosen) => {
  answer({ gas_station: { status: 'OK', candidates: [place(changes)] } });
  expect((await create()).success).toBe(isChosen);
  // Found ones that don't fit end the search as well.
  expect(searched).toEqual(['gas_station']);
});

test('the next kind is searched where there is nobody of the first, unless the service refuses', async () => {
  const restaurant = place({ name: 'Copper Kettle', types: ['restaurant'] });
  const second = { status: 'OK', candidates: [restaurant] };
  answer({ gas_station: { status: 'OVER_QUERY_LIMIT' }, restaurant: second });
  expect((await create()).success).toBe(false);
  expect(searched).toEqual(['gas_station']);

  vantuStore.store.dispatch(injectedGooglePlacesApi.util.resetApiState());
  answer({ gas_station: { status: 'ZERO_RESULTS' }, restaurant: second });
  expect(await create()).toEqual({ success: true, merchantName: 'Copper Kettle' });
});

test('a merchant stays for a day, and a damaged record for none', async () => {
  answer({ gas_station: { status: 'OK', candidates: [place()] } });
  const keep = (age: number) =>
    AsyncStorage.setItem(
      KEY,
      JSON.stringify({ lastQueryTime: Date.now() - age, merchantName: 'Harbor Gas' }),
    );
  await keep(DAY_IN_MS - 60_000);
  expect(await create()).toEqual({ success: true, merchantName: 'Harbor Gas' });
  expect(searched).toEqual([]);
  await keep(DAY_IN_MS);
  expect(await create()).toEqual({ success: true, merchantName: 'Ridgeway Fuel' });
  await AsyncStorage.setItem(KEY, '{');
  expect(await create()).toEqual({ success: true, merchantName: 'Ridgeway Fuel' });
});

test('a degree of latitude', () => {
  expect(calculateDistance(HERE, { lat: 37, lng: -94 })).toBeCloseTo(METRES_PER_DEGREE, 0);
});
