import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  captureViewShotAndShare,
  type ViewShotRef,
} from '@/platform/share/captureViewShotAndShare';
import '@/domain/globalTransfer/strings';

const logger = baseLogger.extend('GlobalTransferTransactionDetailsScreen');
const fileName = templateTs1('globalTransferReceiverReceiptFileName');

export async function handleGlobalTransferCaptureViewShotAndShare(receipt: ViewShotRef) {
  try {
    await captureViewShotAndShare(receipt, { failOnCancel: false }, { fileName, format: 'png' });
  } catch (error) {
    const reason = error instanceof Error ? error.message : '';
    logger.error(`Failed to capture view shot and open share sheet. ${reason}`, { error });
  }
}
