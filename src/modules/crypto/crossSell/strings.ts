/*
 * Registers the title, subtitle, headline and button labels of the crypto introduction when
 * imported.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  cryptoCrossSellTitle: 'Your first coins',
  cryptoCrossSellSubtitle: 'Buy, hold and sell crypto in the app you know.',
  cryptoCrossSellHeadline: 'Made to start small',
  cryptoCrossSellStart: 'Choose a coin',
  cryptoCrossSellNotInterested: 'Not interested',
});
