/*
 * Makes up five news items about an asset. Headlines, publishers and times are fixed lists matched
 * by place, with the asset's name filled in and the times counted back from the customer's clock.
 */
import { subDays, subHours, subMinutes } from 'date-fns';
import { format } from 'date-fns/format';
import type { MarketNewsItem } from '@/domain/marketData/endpoints';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import type { CustomerCall } from '../../framework/route.ts';
import { logoOf } from '../points/logoOf.ts';
import type { Asset } from './assets.ts';

/**
 * Plain quotes keep ${name} as literal text, which newsAbout replaces later. Template quotes would
 * look for a variable instead.
 */
const HEADLINES = [
  ['The Morning Ledger', 'What moved the price of ${name} this week'],
  ['Coin & Country', 'Five questions to ask before you buy ${name}'],
  ['Plain Numbers', '${name} and your taxes: which records to keep, and for how long'],
  ['Harbor Post', 'A bakery takes ${name} for a year. Here is what it learned'],
  ['The Morning Ledger', 'Fees on ${name} fall for the third month'],
] as const;

/** Publishers write the time in ways of their own. */
const publishedAt = (now: number) => [
  subMinutes(now, 20).toISOString(),
  format(subHours(now, 5), 'M/d/yyyy h:mm a'),
  subDays(now, 1).toISOString(),
  subDays(now, 3).toISOString(),
  subDays(now, 12).toISOString(),
];

/**
 * A run of other characters becomes one hyphen: "year. Here" turns into "year-here".
 */
const toAddress = (title: string) => title.toLowerCase().replace(/\W+/g, '-');

export const newsAbout = (
  { name }: Asset,
  { customer, headers }: CustomerCall,
): MarketNewsItem[] => {
  const times = publishedAt(customer.clock.now());
  // The host is the one the request was sent to, so the links lead back to it.
  const websites = `http://${headers.get('host')}${STAND_IN_PATHS.WEBSITES}`;
  return HEADLINES.map(([source, title], index) => ({
    title: title.replace('${name}', name),
    url: `${websites}/news.example/${toAddress(title.replace('${name}', name))}`,
    source,
    publish_date_time: times[index] ?? '',
    news_source: { logo_url: logoOf(source) },
  }));
};
