import { addMonths, endOfMonth } from 'date-fns';
import type { BonusTile, UserCampaigns } from '@/modules/points/endpoints';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { POINTS_BASE_URL, POINTS_PATHS } from '../../../src/modules/points/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

/** Points for using something of the cash-control menu, until the end of next month. */
function bonusTile({ clock }: Customer, cashControlItem: string, amount: number): BonusTile {
  const end_time_utc = endOfMonth(addMonths(clock.now(), 1)).toISOString();
  return {
    campaign_id: `bonus-${cashControlItem.toLowerCase()}`,
    end_time_utc,
    subtitle: `Get ${amount} points the first time`,
    interstitial: { disclaimer: ['One bonus per customer. Points come within two days.'] },
    payout_details: { amount, cashControlItem },
  };
}

/** Only the customer with everything is in a campaign. */
const campaignsOf = (customer: Customer): UserCampaigns => ({
  bonus_tiles:
    customer.situation === 'everything'
      ? [bonusTile(customer, 'VANTU_TO_VANTU', 500), bonusTile(customer, 'PAYMENT_SWITCH', 1000)]
      : [],
});

export const points: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${POINTS_BASE_URL}`,
  routes: [
    get<UserCampaigns>(POINTS_PATHS.USER_CAMPAIGNS, ({ customer }) => campaignsOf(customer)),
  ],
};
