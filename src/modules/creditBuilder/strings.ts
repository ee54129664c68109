import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditBuilderMissing: 'This credit builder isn’t yours, or no longer there',
  creditBuilderLoadFailed: 'We couldn’t load your credit builder',
  creditBuilderOutdated: 'We couldn’t load the latest. This is from before.',
});
