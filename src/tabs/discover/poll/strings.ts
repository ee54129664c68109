import { addStrings } from '@/core/strings/stringTable';
import '@/core/strings/commonStrings';

addStrings({
  pollingLegend: 'About ${totalVotesInThousands},000 people answered',
});
