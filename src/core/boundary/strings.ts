import { addStrings } from '@/core/strings/stringTable';

addStrings({
  sectionFailedTitle: 'This can’t be shown right now',
  sectionFailedText: 'Your money is safe.',
});
