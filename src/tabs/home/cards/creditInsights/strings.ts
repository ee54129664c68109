import { addStrings } from '@/core/strings/stringTable';
import '@/core/products/productStrings';

addStrings({
  creditInsightsCardNoScore: 'No score yet',
  creditInsightsCardNoScoreSubheader: 'It can take a few weeks',
  creditInsightsCardUpdated: 'Last updated',
  creditInsightsUnlockValueProp: 'Know your score, for free',
  unlock: 'Unlock',
});
