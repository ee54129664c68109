import type {
  AutoRedemption,
  CreditCardRedemption,
  PocketRedemption,
  PointsLedgerEntriesPage,
  PointsLedgerEntry,
  PointsLedgerSummary,
  RedemptionOptions,
  UserCampaigns,
} from '@/domain/points/endpoints';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { POINTS_PATHS as PATHS, POINTS_BASE_URL } from '../../../src/domain/points/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { get, post, put } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { upToDate } from '../banking/upToDate.ts';
import { playsWebsites } from '../websites/playsWebsites.ts';
import { campaignsOf, changeCampaignsOf, setCampaignActive } from './campaigns.ts';
import { earn, entriesOf, pageOf, summaryOf } from './ledger.ts';
import { optionsOf, redeemToCreditCard, redeemToPocket, setAutoRedemption } from './redemptions.ts';

export type PointsChange = {
  /** Points that come to the customer just now. */
  earned?: number;
  /** Lists in place of the customer's own, by the kind of campaign. */
  campaigns?: UserCampaigns;
};

/** What tests and developers change of a customer's points from outside. */
export function changePoints(customer: Customer, { earned, campaigns = {} }: PointsChange) {
  if (earned) earn(customer, earned, 'Bonus');
  changeCampaignsOf(customer, campaigns);
}

function entryOf(customer: Customer, id?: string): PointsLedgerEntry {
  const entry = entriesOf(customer).find(({ entry_id }) => entry_id === id);
  if (!entry) throw notFound('ENTRY_NOT_FOUND');
  return entry;
}

type Campaign = { campaign_id: string };

export const points: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${POINTS_BASE_URL}`,
  mayLack: [
    'lifetime_earned_balance',
    'client_display.entry_title',
    'client_display.entry_subtitle',
    'client_display.merchant_category',
    'client_display.ledger_entry_product_type',
    'client_display.boost',
    'client_display.origin_account',
    'client_display.destination_account',
    'client_display.description',
    'client_display.event_date',
    'client_display.posted_date',
    'client_display.subchannel',
    'category',
    'vantu_tap_tiles.details',
    'grovane_promos.details',
    'end_time_utc',
    'start_time_utc',
    'logo_url',
    'stats',
    'priority',
    'boost_metadata',
    'note',
    'is_location_based',
    'is_plus_active',
    'task_days_on_display',
    'task_days_off_display',
    'bonus_tiles.subtitle',
    'bonus_tiles.interstitial',
    'welcome_bonus.header',
    'welcome_bonus.subtitle',
    'interstitial.header',
    'interstitial.subtitle',
    'content_vantu_cash_alternate',
    'content_ecom_alternate',
    'tile.subtitle',
    'tile.collapsed_subheader',
    'details.asset_url',
    'details.disclaimer',
    'cta_linked_page',
    'power_up_tiles.cta_text',
    'content.product_type',
    'content.image',
    'content.subheader',
    'content_items.id',
    'content_items.icon',
    'content_items.description',
    'secondary_cta',
  ],
  routes: [
    get<UserCampaigns>(PATHS.USER_CAMPAIGNS, ({ customer }) => campaignsOf(customer)),
    post<Campaign>(PATHS.ACTIVATE_CAMPAIGN, ({ customer, body }) =>
      setCampaignActive(customer, body.campaign_id, true),
    ),
    post<Campaign>(PATHS.DEACTIVATE_CAMPAIGN, ({ customer, body }) =>
      setCampaignActive(customer, body.campaign_id, false),
    ),

    get<PointsLedgerSummary>(PATHS.LEDGER_SUMMARY, ({ customer }) => summaryOf(customer)),
    get<PointsLedgerEntriesPage>(PATHS.LEDGER_ENTRIES, ({ customer, query }) =>
      pageOf(customer, query),
    ),
    get<PointsLedgerEntry>(PATHS.LEDGER_ENTRY, ({ customer, params }) =>
      entryOf(customer, params.entryId),
    ),

    get<RedemptionOptions>(PATHS.REDEMPTION_OPTIONS, ({ customer }) => optionsOf(customer)),
    post<PocketRedemption>(PATHS.REDEEM_TO_POCKET, ({ customer, body }) =>
      redeemToPocket(customer, body),
    ),
    post<CreditCardRedemption>(PATHS.REDEEM_TO_CREDIT_CARD, ({ customer, body }) =>
      redeemToCreditCard(customer, body),
    ),
    put<AutoRedemption>(PATHS.AUTO_REDEMPTION, ({ customer, body }) =>
      setAutoRedemption(customer, body),
    ),
  ]
    .map(upToDate)
    .map(playsWebsites),
};
