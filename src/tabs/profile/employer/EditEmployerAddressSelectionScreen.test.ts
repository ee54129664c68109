import { formatEmployerAddress } from './EditEmployerAddressSelectionScreen';

const whole = {
  addressLine1: '1 Main St',
  addressLine2: 'Floor 3',
  city: 'Rogers',
  state: 'AR',
  postalCode: '72758',
};

test.each([
  ['whole', {}, '1 Main St\nRogers, AR 72758'],
  ['without a state', { state: '' }, '1 Main St\nRogers 72758'],
  ['without a city', { city: '' }, '1 Main St\nAR 72758'],
  ['without a postal code', { postalCode: '' }, '1 Main St\nRogers, AR'],
  ['of one line', { city: '', state: '', postalCode: '' }, '1 Main St'],
])('an address %s', (_, missing, text) => {
  expect(formatEmployerAddress({ ...whole, ...missing })).toBe(text);
});
