import { vantuStore } from '@/core/store/vantuStore';
import { chatLogger, LONGEST_UPLOAD_MS } from '@/domain/supportChat/chatItems';
import { markPhotoAsFailed } from '@/domain/supportChat/lender';
import { payLaterChatApi } from '@/domain/supportChat/payLaterChatApi';
import { getChat } from '@/domain/supportChat/supportChatSlice';
import { photoLibrary } from '@/platform/photos/photoSources';

type Photo = { uri: string; fileName: string; type: string };

/** Lets the customer choose a photo; nothing when they don't. */
export async function choosePhoto(): Promise<Photo | undefined> {
  const { canceled, assets } = await photoLibrary.open({ mediaTypes: 'images', quality: 1 });
  if (canceled) return undefined;
  const photo = assets?.[0];
  // A browser's photo is its own address, which begins with what it is.
  const type = photo?.mimeType ?? /^data:([^;,]+)/.exec(photo?.uri ?? '')?.[1];
  if (!photo || !type) throw new Error('Missing required upload data');
  return { uri: photo.uri, type, fileName: photo.fileName ?? `image.${type.split('/')[1]}` };
}

/** Puts the photo where the chat's service wants it. The chat then tells how it went. */
export async function uploadPhoto({ uri, fileName, type }: Photo): Promise<void> {
  const interaction_id = getChat().participant?.contact_id;
  if (!interaction_id) throw new Error('Missing required upload data');
  const { upload_url } = await vantuStore.store
    .dispatch(
      payLaterChatApi.endpoints.initiateFileUpload.initiate({
        interaction_id,
        content_type: type,
        file_name: fileName,
      }),
    )
    .unwrap();
  try {
    await putFile(uri, upload_url);
  } catch (error) {
    // The chat's service only knows that the photo was announced.
    markPhotoAsFailed();
    throw error;
  }
}

export async function putFile(fileUri: string, signedUrl: string): Promise<void> {
  const body = await fetch(fileUri)
    .then((file) => file.blob())
    .catch((error) => {
      throw new Error(`Failed to read file: ${error}`);
    });
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), LONGEST_UPLOAD_MS);
  try {
    const headers = { 'Content-Type': body.type };
    const { signal } = limit;
    const { ok, status } = await fetch(signedUrl, { method: 'PUT', headers, body, signal });
    if (!ok) throw new Error(`HTTP error! status: ${status}`);
    chatLogger.info('Photo uploaded', { status });
  } catch (error) {
    throw new Error(`Failed to upload file: ${error}`);
  } finally {
    clearTimeout(timer);
  }
}
