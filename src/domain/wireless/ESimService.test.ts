import type { ESimModule } from '@/platform/eSim/ESimModule';

const mockSetup = jest.fn();
const mockSupport = jest.fn();
let mockModule: ESimModule | undefined;
let mockIsAndroid: boolean;

jest.mock('@/platform/os', () => ({
  ...jest.requireActual('@/platform/os'),
  isAndroid: () => mockIsAndroid,
}));
jest.mock('@/platform/eSim/getESimModule', () => ({ getESimModule: () => mockModule }));

/** The service takes the phone's module once, when it is loaded. */
function loadService() {
  let service: typeof import('./ESimService').ESimService | undefined;
  jest.isolateModules(() => {
    service = require('./ESimService').ESimService;
  });
  if (!service) throw new Error('not loaded');
  return service;
}

beforeEach(() => {
  mockIsAndroid = true;
  mockModule = { setupEsim: mockSetup, isEuiccSupported: mockSupport };
  mockSetup.mockReset();
  mockSupport.mockReset();
});

test.each([
  ['', 'Activation code is required for eSIM activation'],
  ['abc123', 'Invalid activation code format'],
])('the code "%s" never reaches the phone', async (code, message) => {
  await expect(loadService().setupEsim(code)).rejects.toThrow(message);
  expect(mockSetup).not.toHaveBeenCalled();
});

test.each([
  [{ code: '4', message: '' }, 'eSIM popup declined: User declined the eSIM activation popup'],
  [{ code: '2', message: 'No signal' }, 'eSIM download error: No signal'],
  [{ code: 1 }, 'eSIM activation failed: Unknown error'],
  [undefined, 'eSIM activation failed: Unknown error'],
])('the phone’s failure %j reads "%s"', async (error, message) => {
  mockSetup.mockRejectedValue(error);
  await expect(loadService().setupEsim('LPA:1')).rejects.toThrow(message);
});

test('what the phone reports is taken by its truth', async () => {
  mockSetup.mockResolvedValue(0);
  expect(await loadService().setupEsim('1$a')).toBe(false);
  mockSupport.mockRejectedValue(new Error());
  expect(await loadService().isEuiccSupported()).toBe(false);
});

test.each([
  ['another system', false, 'eSIM is only supported on Android'],
  ['a build without the module', true, 'ESimModule not available'],
])('on %s there are no eSIMs', async (_, isAndroid, message) => {
  mockIsAndroid = isAndroid;
  if (isAndroid) mockModule = undefined;
  const service = loadService();
  expect(await service.isEuiccSupported()).toBe(false);
  await expect(service.setupEsim('LPA:1$a$b')).rejects.toThrow(message);
});
