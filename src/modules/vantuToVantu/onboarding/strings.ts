import { addStrings } from '@/core/strings/stringTable';

addStrings({
  vantuToVantuExitDialogTitle: 'Do you want to leave?',
  vantuToVantuExitDialogSubTitle: 'You can finish setting up whenever you like.',
  vantuToVantuExitDialogTransferSubTitle: 'What you entered here won’t be saved.',
});
