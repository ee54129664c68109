import { addStrings } from '@/core/strings/stringTable';
import '@/core/products/productStrings';

addStrings({
  creditInsightsCardNoScore: 'No score yet',
  creditInsightsCardNoScoreSubheader: 'It can take up to six months',
  creditInsightsCardUpdated: 'Last updated',
  creditInsightsUnlockValueProp: 'Know your score, for free',
  unlock: 'Unlock',
});
