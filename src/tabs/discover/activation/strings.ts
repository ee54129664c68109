/*
 * Adds the texts of the error dialog and the yearly celebrations to the shared string table when
 * imported, which is why their users import it without taking a name.
 */
import { addStrings } from '@/core/strings/stringTable';
import '@/core/strings/commonStrings';

addStrings({
  vantuUpsRewardsActivatedErrorHeader: 'Your offer isn’t on yet',
  vantuUpsRewardsActivatedErrorSubheader:
    'We couldn’t turn it on. Try again, or do it later under “Cash back”.',
  vantuUpsRewardsActivatedErrorPrimaryButton: 'Retry',
  vantuUpsRewardsActivatedErrorSecondaryButton: 'Skip',

  vantuTapAnniversaryName: 'Your anniversary reward',
  vantuTapBirthdayName: 'Your birthday reward',
  vantuTapCelebrationSeeOffer: 'See the offer',
});
