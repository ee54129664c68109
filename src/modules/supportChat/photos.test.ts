/*
 * Takes a photo from the picker to its upload address with `choosePhoto` and `uploadPhoto`, faking
 * only the photo library and `fetch`.
 */
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { changeChat } from '@/domain/supportChat/supportChatSlice';
import { photoLibrary } from '@/platform/photos/photoSources';
import { choosePhoto, uploadPhoto } from './photos';

const PARTICIPANT = {
  contact_id: 'chat',
  participant_token: 'token',
  is_requested_product_type: true,
};

test('a photo arrives as what the picker says it is, which the phone’s file doesn’t tell', async () => {
  // The store has to be in place first: `changeChat` puts the participant there, and `uploadPhoto`
  // stops without its `contact_id`.
  vantuStore.setStore(createStore());
  changeChat({ participant: PARTICIPANT });
  const received: unknown[] = [];
  // Plays three parts in turn: the phone's file, which comes without a content type, the service
  // that hands out an address, and that address, whose request alone is recorded.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, options) => {
    const request = new Request(input, options);
    if (request.url === 'file:///photo.heic') return new Response(new Uint8Array([1, 2]));
    if (request.method === 'POST') return Response.json({ upload_url: 'https://files.example/1' });
    received.push(request.url, request.headers.get('content-type'), await request.arrayBuffer());
    return new Response();
  });
  const assets = [{ uri: 'file:///photo.heic', fileName: 'photo.heic', mimeType: 'image/heic' }];
  jest.spyOn(photoLibrary, 'open').mockResolvedValue({ canceled: false, assets });

  const photo = await choosePhoto();
  if (photo) await uploadPhoto(photo);
  // 'image/heic' can only stem from the picker's `mimeType`.
  expect(received).toEqual(['https://files.example/1', 'image/heic', expect.any(ArrayBuffer)]);
});
