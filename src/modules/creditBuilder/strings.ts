import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditBuilderMissingTitle: 'We can’t find this credit builder',
  creditBuilderMissingText: 'It may belong to someone else, or be gone.',
  creditBuilderMissingButton: 'See your credit builder',
  creditBuilderLoadFailed: 'We couldn’t load your credit builder',
  creditBuilderOutdated: 'We couldn’t update this. It may be out of date.',
});
