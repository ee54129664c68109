import { addStrings } from '@/core/strings/stringTable';

addStrings({
  globalTransferHeader: 'Transfer abroad',
  globalTransferRefundHeader: 'Refunded transfer abroad',
  globalTransferReferenceNumberHeader: 'Reference number ${referenceNumber}',
  globalTransferStatusHeader: 'Status',

  globalTransferReceiverNameLabel: 'Name',
  globalTransferReceiverCountryLabel: 'Country',
  globalTransferReceiverDeliveryLabel: 'Delivery',
  globalTransferPointsTitle: 'Points earned',

  globalTransferTransferTypeTitle: 'Transfer type',
  globalTransferLabel: 'Transfer abroad',

  globalTransferDetailsDisclaimerLink: 'Visit the Remvira help center',
  globalTransferDetailsDisclaimer:
    ' with questions about this transfer, or to report an error. Transfers abroad are provided by Remvira.',
});
