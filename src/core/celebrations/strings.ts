import { addStrings } from '@/core/strings/stringTable';

addStrings({
  celebrationBirthday: 'Happy birthday!',
  celebrationAnniversary: 'Another year together',
  celebrationFirstTransferAbroad: 'Your first transfer abroad',
  celebrationTurnOnOffer: 'Turn it on',
});
