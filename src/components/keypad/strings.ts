import { addStrings } from '@/core/strings/stringTable';

addStrings({
  transferLoadFailedTitle: 'We couldn’t load your accounts',
  sourceSelectorTo: 'To ${name}',
  sourceSelectorFrom: 'From ${name}',
  sourceSelectorNone: 'Choose an account',
});
