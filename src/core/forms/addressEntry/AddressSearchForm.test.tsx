import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import type { PlaceComponent, PlaceLibrary } from '@/platform/placeLibrary/PlaceLibrary';
import { AddressSearchFormViaBootstrap } from './AddressSearchForm';

const maple: PlaceComponent = {
  long_name: 'Maple Street',
  short_name: 'Maple St',
  types: ['route'],
};
let answerDetails: (components: PlaceComponent[] | Error) => void;
const library: PlaceLibrary = {
  findAddresses: async (text) =>
    ['1', '2', '3', '4'].map((placeId) => ({
      placeId,
      header: `${placeId} ${text}`,
      isDefault: false,
    })),
  getAddressComponents: () =>
    new Promise((resolve, reject) => {
      answerDetails = (answer) => (answer instanceof Error ? reject(answer) : resolve(answer));
    }),
};
const onContinue = jest.fn();

const field = () => screen.getByTestId('search-autocomplete');
const type = async (text: string) => {
  await fireEvent(screen.getByTestId('search'), 'focus');
  await fireEvent.changeText(field(), text);
  await act(() => jest.advanceTimersByTimeAsync(1000));
};
const press = (text: string) => fireEvent.press(screen.getByText(text));

beforeEach(async () => {
  jest.useFakeTimers();
  onContinue.mockClear();
  await renderInKit(
    <AddressSearchFormViaBootstrap
      library={library}
      label="Address"
      onContinue={onContinue}
      testID="search"
    />,
  );
});
afterEach(() => jest.useRealTimers());

test('one of three suggestions gives its address; it can be picked again after a failure', async () => {
  await type('maple');
  expect(screen.queryByText('4 maple')).toBeNull();
  await press('1 maple');
  await act(() => answerDetails(new Error('offline')));
  expect(screen.getByTestId('search-details-tooltip')).toBeTruthy();
  expect(onContinue).not.toHaveBeenCalled();
  await press('1 maple');
  await act(() => answerDetails([maple]));
  expect(onContinue.mock.calls).toEqual([
    [expect.objectContaining({ addressLine1: 'Maple Street' })],
  ]);
  expect(field().props.value).toBe('Maple Street');
  expect(screen.queryByText('1 maple')).toBeNull();
});

test('what is typed while an address loads is kept', async () => {
  await type('maple');
  await press('1 maple');
  await type('oak');
  await act(() => answerDetails([maple]));
  expect(onContinue).not.toHaveBeenCalled();
  expect(field().props.value).toBe('oak');
});

test('an address that isn’t suggested goes on as it was typed', async () => {
  await type(' 7 New Road');
  await press('My address isn’t listed');
  expect(onContinue).toHaveBeenCalledWith(
    expect.objectContaining({ addressLine1: '7 New Road', city: '', country: 'USA' }),
  );
});
