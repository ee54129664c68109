import { subDays, subHours, subMinutes } from 'date-fns';
import { format } from 'date-fns/format';
import type { MarketNewsItem } from '@/domain/marketData/endpoints';
import { logoOf } from '../points/logoOf.ts';
import type { Asset } from './assets.ts';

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

export const newsAbout = ({ name, symbol }: Asset, now: number): MarketNewsItem[] =>
  HEADLINES.map(([source, title], index) => ({
    title: title.replace('${name}', name),
    url: `https://news.example/${symbol.toLowerCase()}/${index + 1}`,
    source,
    publish_date_time: publishedAt(now)[index] ?? '',
    news_source: { logo_url: logoOf(source) },
  }));
