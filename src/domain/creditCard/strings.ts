import { addStrings } from '@/core/strings/stringTable';

addStrings({
  /** Where the figure isn't known. */
  percentageDefaultValue: 'more',
});
