import { camera } from '@/platform/photos/photoSources';
import { toJpeg } from '@/platform/photos/toJpeg';
import { captureCheck } from './captureCheck';

const mockFolders = new Set<string>();
const mockDelete = jest.fn((name: string) => void mockFolders.delete(name));
jest.mock('expo-file-system', () => ({
  Paths: {},
  Directory: jest.fn((_place, name) => ({
    exists: mockFolders.has(name),
    delete: () => mockDelete(name),
  })),
}));
jest.mock('expo-image-manipulator');
jest.mock('@/platform/photos/toJpeg');

beforeEach(() => {
  mockFolders.add('ImagePicker').add('ImageManipulator').add('customer');
  jest
    .spyOn(camera, 'open')
    .mockResolvedValue({ canceled: false, assets: [{ uri: 'file:///check.jpeg' }] });
});

test('no photo of a check stays on the phone, also of one that can’t be read', async () => {
  jest.mocked(toJpeg).mockRejectedValue(new Error('Could not load it'));
  await expect(captureCheck('front')).rejects.toThrow('Could not load it');
  expect([...mockFolders]).toEqual(['customer']);
});

test('a photo isn’t lost where its file can’t be deleted', async () => {
  jest.mocked(toJpeg).mockResolvedValue('photo');
  mockDelete.mockImplementation(() => {
    throw new Error('failed to delete');
  });
  expect(await captureCheck('front')).toEqual({ image: 'photo', warnings: [] });
});
