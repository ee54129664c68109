import { addStrings } from '@/core/strings/stringTable';

addStrings({
  moveMoneyButton: 'Move money',
});
