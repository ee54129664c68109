import { addStrings } from '@/core/strings/stringTable';

addStrings({
  moveMoneyButton: 'Transfer money',
});
