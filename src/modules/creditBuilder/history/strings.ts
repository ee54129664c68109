import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditBuilderHistoryEmpty: 'No accounts yet',
  creditBuilderCancelledPocketLabel: '(closed)',
  paymentHistoryItemId: 'Account ${id}',
});
