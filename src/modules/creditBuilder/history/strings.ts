import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditBuilderHistoryFailed: 'We couldn’t load your accounts',
  creditBuilderHistoryEmpty: 'No accounts yet',
  creditBuilderCancelledPocketLabel: '(closed)',
  paymentHistoryItemId: 'Account ${id}',
});
