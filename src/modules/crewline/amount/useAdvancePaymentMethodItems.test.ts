import { renderHook } from '@testing-library/react-native';
import { useFennixDataQuery } from '@/domain/crewline/crewlineApi';
import { useAdvancePaymentMethodItems } from './useAdvancePaymentMethodItems';

jest.mock('@/domain/crewline/crewlineApi');

test.each([
  ['2027-01-05T00:00:00.000Z', 'tomorrow by 8pm'],
  ['2027-01-05', 'tomorrow by 8pm'],
  ['2027-01-06T00:00:00.000Z', 'Jan 6 by 8pm'],
])('a deposit of %s arrives %s', async (arrivalDate, text) => {
  jest.useFakeTimers({ now: new Date('2027-01-04T12:00:00-05:00') });
  const methodOptions = [{ paymentMethod: 'ACH', paymentDevices: [], fee: 0, arrivalDate }];
  const currentPaystub = { advancingPosition: { offer: { payment: { methodOptions } } } };
  jest
    .mocked(useFennixDataQuery)
    .mockReturnValue({ data: { data: { customer: { currentPaystub } } } } as never);
  const { result } = await renderHook(() => useAdvancePaymentMethodItems({ onSelect: () => {} }));
  expect(result.current.map(({ subtitle }) => subtitle)).toEqual([text]);
});
