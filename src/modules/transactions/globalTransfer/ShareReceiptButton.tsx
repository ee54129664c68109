import { useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ViewShotRef } from '@/platform/share/captureViewShotAndShare';
import { handleGlobalTransferCaptureViewShotAndShare } from './handleGlobalTransferCaptureViewShotAndShare';
import './strings';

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
