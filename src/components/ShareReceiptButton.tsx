import { useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { getMessageFromError } from '@/core/errors/getMessageFromError';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  captureViewShotAndShare,
  type ViewShotRef,
} from '@/platform/share/captureViewShotAndShare';
import '@/domain/globalTransfer/strings';

export function ShareReceiptButton({ receipt }: { receipt: ViewShotRef }) {
  const [isSharing, setIsSharing] = useState(false);
  const share = async () => {
    setIsSharing(true);
    await handleGlobalTransferCaptureViewShotAndShare(receipt);
    setIsSharing(false);
  };
  return (
    <Button
      color="productCash"
      loading={isSharing}
      onPress={share}
      analytics={['GlobalTransferShareReceiptButton']}
      testID="global-transfer-share"
    >
      {templateTs1('globalTransferShareReceiptButton')}
    </Button>
  );
}

const logger = baseLogger.extend('GlobalTransferTransactionDetailsScreen');
const fileName = templateTs1('globalTransferReceiverReceiptFileName');

export async function handleGlobalTransferCaptureViewShotAndShare(receipt: ViewShotRef) {
  try {
    await captureViewShotAndShare(receipt, { failOnCancel: false }, { fileName, format: 'png' });
  } catch (error) {
    const reason = getMessageFromError(error);
    logger.error(`Failed to capture view shot and open share sheet. ${reason}`, { error });
  }
}
