import { addStrings } from '@/core/strings/stringTable';

addStrings({
  cardRoundUpsLabel: 'Round-ups to savings',
  roundUpsEnabledToast: 'Round-ups are on',
  roundUpsDisabledToast: 'Round-ups are off',
});
