import { baseLogger } from '@/core/logger/baseLogger';
import { writePdfFile } from '@/platform/pdf/writePdfFile';

const logger = baseLogger.extend('PDF service');

/** A document in a file of its own. Whoever asks for it cleans up once it isn't shown any more. */
export async function createPdfBlob(base64: string, name: string) {
  const { url, remove } = await writePdfFile(base64, name);
  return {
    url,
    cleanup: async () => {
      try {
        remove();
      } catch (error) {
        logger.error('Failed to cleanup PDF temp file:', { error });
      }
    },
  };
}
