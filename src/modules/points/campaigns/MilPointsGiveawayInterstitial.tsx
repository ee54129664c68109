/*
 * Explains the giveaway in three steps while it runs, and says when it ended afterwards. Both
 * states come from comparing the clock with END_DATE at render, without asking for any campaign,
 * and share one layout whose texts are swapped.
 */
import type { IconName } from 'vantu-ui/icons/icons';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { toDateFormat } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { END_DATE } from '../featured/useDisplayMilPointsGiveawayCard';
import { CampaignInterstitial, DoneButton } from './CampaignScreen';
import './strings';

const TEST_ID = 'mil-points-giveaway-interstitial';

const STEPS: [textKey: string, icon: IconName][] = [
  ['milGiveawayStep1', 'GenericRewardsBadge'],
  ['milGiveawayStep2', 'GenericCalendar'],
  ['milGiveawayStep3', 'CreditBuilderPopper'],
];

/** How to win a million points, or that it's too late. */
export function MilPointsGiveawayInterstitial() {
  // It ends with the last minute of that day.
  const date = toDateFormat(END_DATE.getTime() - DAY_IN_MS / 2, 'lt_month_sn_day_ln_year');
  // END_DATE is the first moment after the giveaway, so reaching it exactly already counts as
  // over. The date shown is taken half a day earlier: if END_DATE were midnight at the start of
  // June 1, that gives noon on May 31, and the texts name May 31.
  const isOver = Date.now() >= END_DATE.getTime();
  return (
    <CampaignInterstitial
      icon="CreditBuilderPopper"
      title={templateTs1(isOver ? 'milGiveawayOverTitle' : 'milGiveawayTitle')}
      subtitle={templateTs1(isOver ? 'milGiveawayOverText' : 'milGiveawaySubtitle', { date })}
      footer={<DoneButton testID={TEST_ID} />}
      testID={TEST_ID}
    >
      {isOver ? null : (
        <BulletPlatter
          items={STEPS.map(([textKey, name]) => ({
            id: textKey,
            testID: textKey,
            title: templateTs1(textKey, { date }),
            icon: { name },
          }))}
          testID={`${TEST_ID}-steps`}
        />
      )}
    </CampaignInterstitial>
  );
}
