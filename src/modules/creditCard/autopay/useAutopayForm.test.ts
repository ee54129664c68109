import { renderHook } from '@testing-library/react-native';
import { useInitialFinancialDevice } from '@/domain/financialDevices/useFinancialDevices';
import { useAutopayForm } from './useAutopayForm';

jest.mock('@/domain/financialDevices/useFinancialDevices', () => ({
  useInitialFinancialDevice: jest.fn(),
}));
jest.mock('@/components/financialDevices/useSelectFinancialDeviceSheet', () => ({
  useSelectFinancialDeviceSheet: ({
    initialSelectedDevice,
  }: {
    initialSelectedDevice?: object;
  }) => ({
    selectedDevice: initialSelectedDevice,
  }),
}));

test.each([
  ['nothing is saved', undefined, 'checking'],
  ['that one is saved', 'checking', 'checking'],
  ['the saved one can’t pay any more', 'closed', undefined],
])('when %s, the account shown is the one that pays', async (_, savedId, shownId) => {
  const device = { financial_device_id: 'checking' } as never;
  jest.mocked(useInitialFinancialDevice).mockReturnValue({ device, isLoading: false } as never);
  const saved = savedId && ({ autopay_type: 'BALANCE', financial_device_id: savedId } as const);
  const { result } = await renderHook(() => useAutopayForm(saved || undefined));
  expect(result.current.picker.selectedDevice?.financial_device_id).toBe(shownId);
  expect(result.current.isComplete).toBe(shownId !== undefined);
});
