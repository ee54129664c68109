import { logFailure } from '@/core/logger/logFailure';
import { vantuStore } from '@/core/store/vantuStore';
import { chatLogger, LONGEST_UPLOAD_MS } from '@/domain/supportChat/chatItems';
import { markPhotoAsFailed } from '@/domain/supportChat/lender';
import { payLaterChatApi } from '@/domain/supportChat/payLaterChatApi';
import { getChat } from '@/domain/supportChat/supportChatSlice';
import { bytesOf } from '@/platform/bytesOf';
import { photoLibrary } from '@/platform/photos/photoSources';

/** As operators know what becomes of a photo. */
const UPLOAD_STEPS = {
  pick: 'useUploadAttachment: handleImageSelection error right after launchImageLibraryPicker',
  address: 'useUploadAttachment: handleImageSelection error missing resultImage.uri',
  kind: 'useUploadAttachment: handleImageSelection error either fileName or type is missing, resultImage:',
  chat: 'useUploadAttachment: handleUploadToS3 error missing required upload data',
  announce: 'useUploadAttachment: handleUploadToS3 error initiateFileUpload',
  done: 'useUploadAttachment: handleUploadToS3 success uploadFileToS3SignedUrl response:',
};

function stopAt(step: keyof typeof UPLOAD_STEPS): never {
  chatLogger.error(UPLOAD_STEPS[step]);
  throw new Error('Missing required upload data');
}

type Photo = { uri: string; fileName: string; type: string };

/** Lets the customer choose a photo; nothing when they don't. */
export async function choosePhoto(): Promise<Photo | undefined> {
  const { canceled, assets } = await photoLibrary
    .open({ mediaTypes: 'images', quality: 1 })
    .catch(logFailure(chatLogger, UPLOAD_STEPS.pick));
  if (canceled) return undefined;
  const photo = assets?.[0];
  // A browser's photo is its own address, which begins with what it is.
  const type = photo?.mimeType ?? /^data:([^;,]+)/.exec(photo?.uri ?? '')?.[1];
  if (!photo) return stopAt('address');
  if (!type) return stopAt('kind');
  return { uri: photo.uri, type, fileName: photo.fileName ?? `image.${type.split('/')[1]}` };
}

/** Puts the photo where the chat's service wants it. The chat then tells how it went. */
export async function uploadPhoto({ uri, fileName, type }: Photo): Promise<void> {
  const interaction_id = getChat().participant?.contact_id;
  if (!interaction_id) return stopAt('chat');
  const { upload_url } = await vantuStore.store
    .dispatch(
      payLaterChatApi.endpoints.initiateFileUpload.initiate({
        interaction_id,
        content_type: type,
        file_name: fileName,
      }),
    )
    .unwrap()
    .catch(logFailure(chatLogger, UPLOAD_STEPS.announce));
  try {
    await putFile(uri, type, upload_url);
  } catch (error) {
    // The chat's service only knows that the photo was announced.
    markPhotoAsFailed();
    throw error;
  }
}

/** A phone doesn't tell what kind of file it reads, and the address takes only the kind that was announced. */
async function putFile(fileUri: string, type: string, signedUrl: string): Promise<void> {
  const body = await readFile(fileUri).catch((error) => {
    throw new Error(`Failed to read file: ${error}`);
  });
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), LONGEST_UPLOAD_MS);
  try {
    const headers = { 'Content-Type': type };
    const { signal } = limit;
    const { ok, status } = await fetch(signedUrl, { method: 'PUT', headers, body, signal });
    if (!ok) throw new Error(`HTTP error! status: ${status}`);
    chatLogger.info(UPLOAD_STEPS.done, { status });
  } catch (error) {
    throw new Error(`Failed to upload file: ${error}`);
  } finally {
    clearTimeout(timer);
  }
}

const readFile = async (uri: string) =>
  uri.startsWith('data:') ? bytesOf(uri) : (await fetch(uri)).arrayBuffer();
