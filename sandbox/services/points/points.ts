import { readFile } from 'node:fs/promises';
import { addMonths, endOfMonth } from 'date-fns';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  type ActivationChecklistCampaign,
  type BonusTile,
  type CarouselTaskCampaign,
  type CryptoPromoTile,
  POINTS_BASE_URL,
  POINTS_PATHS,
  type PointsLedgerSummary,
  type UserCampaigns,
  type WalletWelcomeBonus,
} from '../../../src/domain/points/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { type CustomerCall, get, openGet } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { paymentsOf } from '../banking/people/payments.ts';
import { bankingUserOf } from '../banking/users/bankingUser.ts';
import { autopayOf } from '../creditCard/cardAccount.ts';
import { referralCampaign } from '../referrals/campaign.ts';
import { hasPaidAtRegister } from '../wallet/payments.ts';

const AT = `${STAND_IN_PATHS.HALDEN}/${POINTS_BASE_URL}`;

/** Points for using something of the cash-control menu, until the end of next month. */
function bonusTile(
  customer: Customer,
  cashControlItem: string,
  amount: number,
  subtitle: string,
): BonusTile {
  return {
    campaign_id: `bonus-${cashControlItem.toLowerCase()}`,
    end_time_utc: endOfNextMonth(customer),
    subtitle,
    interstitial: { disclaimer: ['One bonus per customer. Points come within two days.'] },
    payout_details: { amount, cashControlItem },
  };
}

/** Each bonus is for one use. */
const bonusTilesOf = (customer: Customer): BonusTile[] => [
  ...(paymentsOf(customer).length === 0
    ? [bonusTile(customer, 'VANTU_TO_VANTU', 500, 'Get 500 points when you send money')]
    : []),
  ...(bankingUserOf(customer).is_card_switching_onboarding_completed
    ? []
    : [bonusTile(customer, 'PAYMENT_SWITCH', 1000, 'Get 1,000 points when you switch a payment')]),
];

const endOfNextMonth = ({ clock }: Customer) => endOfMonth(addMonths(clock.now(), 1)).toISOString();

const creditCardChecklist = (customer: Customer): ActivationChecklistCampaign => ({
  campaign_id: 'checklist-credit-card',
  product: 'vantu_credit_card',
  title: 'Get started with your card',
  subtitle: 'Three steps to 1,000 bonus points',
  cta_text: 'Learn more',
  steps: [
    { cta_action: 'SET_UP_AUTOPAY', completed: autopayOf(customer) !== undefined },
    { cta_action: 'FIRST_PURCHASE', completed: true },
    { cta_action: 'SWITCH_PAYMENTS', completed: false },
  ],
});

const PICTURE_PATH = '/pictures/welcome-bonus';

const BONUS = { dollars: 10, points: 500 };
const discover = { copy: 'Discover', action_type: 'DISCOVER' };
const openChecking = { copy: 'Open a checking account', action_type: 'VANTU_CASH_ONBOARDING' };

const hasEarnedBonus = (customer: Customer) => hasPaidAtRegister(customer, BONUS.dollars);

/** Its picture stands at the address the app came by. */
const welcomeBonus = ({ customer, headers }: CustomerCall): WalletWelcomeBonus => ({
  campaign_id: 'wallet-welcome-bonus',
  header: 'Welcome bonus',
  title: 'Earn 500 points',
  subtitle: 'Pay $10 or more with your wallet',
  logo_url: `http://${headers.get('host')}${AT}${PICTURE_PATH}`,
  end_time_utc: endOfNextMonth(customer),
  spend_threshold: BONUS.dollars,
  payout_details: { amount: BONUS.points },
  interstitial: {
    header: 'Welcome bonus',
    title: 'Earn 500 points with one purchase',
    subtitle: 'Pay $10 or more at Grovane with your wallet.',
    details: [
      {
        title: 'Pay at a register or online',
        content: ['Scan the code at Grovane. Find more ways to earn in ', discover, '.'],
        content_ecom_alternate: ['This order counts too.'],
      },
      {
        title: 'Turn points into money',
        content: [openChecking, ' to redeem your points.'],
        content_vantu_cash_alternate: ['Redeem them to your checking account.'],
      },
      { title: 'Any card works', content: ['Pay with whichever card is in your wallet.'] },
    ],
    disclaimer: [
      'One bonus per customer, for a single purchase. See the ',
      { copy: 'points terms', link: 'https://legal.tamlo.example/points' },
      '.',
    ],
  },
});

const cryptoPromo: CryptoPromoTile = {
  campaign_id: 'crypto-promo',
  title: 'Your first crypto',
  unlock_amount_text: '$5 in bitcoin',
  details: 'When you buy $10 or more',
};

const referAFriendTask: CarouselTaskCampaign = {
  campaign_id: 'task-refer-a-friend',
  ui_item_id: 'invite-friends-1',
  key: referralCampaign.campaign_name,
  linked_id: referralCampaign.campaign_id,
  header: 'Invite friends',
  subheader: 'You both get 2,500 points',
  setting_linked_page: 'ReferAFriend',
  task_days_on_display: 3,
  task_days_off_display: 4,
};

/** It is for one purchase. */
const welcomeBonuses = (call: CustomerCall) =>
  call.customer.situation === 'wallet only' && !hasEarnedBonus(call.customer)
    ? [welcomeBonus(call)]
    : [];

/** The customer with everything is in most campaigns; crypto is for those who don't have it. */
const campaignsOf = (call: CustomerCall): UserCampaigns =>
  call.customer.situation === 'everything'
    ? {
        bonus_tiles: bonusTilesOf(call.customer),
        carousel_tasks: [referAFriendTask],
        checklists: [creditCardChecklist(call.customer)],
        promo_tiles: [referralCampaign],
        welcome_bonus: welcomeBonuses(call),
      }
    : { bonus_tiles: [], crypto_promos: [cryptoPromo], welcome_bonus: welcomeBonuses(call) };

/** By the customer's situation. */
const POINTS: Record<string, number> = { everything: 1250, 'overdue loan': 320 };

export const points: Service = {
  at: AT,
  routes: [
    get<UserCampaigns>(POINTS_PATHS.USER_CAMPAIGNS, campaignsOf),
    get<PointsLedgerSummary>(POINTS_PATHS.LEDGER_SUMMARY, ({ customer }) => ({
      available_balance:
        (POINTS[customer.situation] ?? 0) + (hasEarnedBonus(customer) ? BONUS.points : 0),
    })),
    openGet(PICTURE_PATH, async () => {
      const picture = await readFile('assets/images/icon.png');
      return new Response(picture, { headers: { 'content-type': 'image/png' } });
    }),
  ],
};
