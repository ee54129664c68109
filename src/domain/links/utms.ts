import type { UtmName, Utms } from '@/core/store/slices/utmsSlice';

const UTM_NAMES: UtmName[] = [
  'utm_source',
  'utm_medium',
  'utm_campaign',
  'utm_content',
  'utm_term',
];

export const queryOf = (path: string) => new URLSearchParams(path.split('?')[1]);

type LinkWithUtms = {
  path: string;
  /** Under what else a partner may write a value; its own name wins. */
  alternativeParams?: Partial<Record<UtmName, string>>;
};

/** The campaign that a link names. */
export function parseUtmsFromDeeplinkUrl({ path, alternativeParams = {} }: LinkWithUtms): Utms {
  const query = queryOf(path);
  const read = (name = '') => query.getAll(name).at(-1) || undefined;
  return Object.fromEntries(
    UTM_NAMES.map((name) => [name, read(name) ?? read(alternativeParams[name])]),
  );
}

/** What the attribution service hands over with a link. */
export type AttributionParams = Record<string, unknown>;

/** Whether a link, or the one that once brought the customer, advertised the checking account. */
export const isBranchCampaignForBanking = (params: (AttributionParams | undefined)[]): boolean =>
  params.some((each) => {
    const campaign = each?.['~campaign'];
    return typeof campaign === 'string' && /banking/i.test(campaign);
  });
