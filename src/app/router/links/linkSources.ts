import { isBranchLink, parseBranchErrorMessage } from '@/core/links/branchLinks';
import { LINK_HOSTS, parseLinkOnHosts, parseUrl } from '@/core/links/linkHosts';
import { withoutQuery } from '@/core/links/linkPaths';
import { baseLogger } from '@/core/logger/baseLogger';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { addUTMS } from '@/core/store/slices/utmsSlice';
import type { LinkDispatch } from '@/domain/links/LinkContext';
import { updateStateWithDeepLinkParams } from '@/domain/links/updateStateWithDeepLinkParams';
import { isBranchCampaignForBanking } from '@/domain/links/utms';
import type { AttributedLink, AttributionParams } from '@/platform/links/AttributedLink';
import { attributionLinks } from '@/platform/links/attributionLinks';
import { getLaunchLink, getMessageLaunchLink } from '@/platform/links/systemLinks';

const logger = baseLogger.extend('LINKING');

/** The link that opened the app, a pressed message's before the system's. */
export async function getInitialURL(): Promise<string | undefined> {
  const messageLink = await getMessageLaunchLink().catch((error) => {
    logger.warn('The message that started the app can’t be asked for its link', { error });
    return undefined;
  });
  logger.debug('Braze initial url fetched', { link: messageLink && withoutQuery(messageLink) });
  if (messageLink && parseLinkOnHosts(messageLink, LINK_HOSTS)) return messageLink;
  const link = await getLaunchLink();
  logger.debug('Linking initial url fetched', { link: link && withoutQuery(link) });
  return link || undefined;
}

/** The path that a link has within the app. Short links are looked up first, and come back as others. */
export function toPath(link: string): string | undefined {
  if (isBranchLink(link)) {
    logger.debug('Branch url opened', { link: withoutQuery(link) });
    attributionLinks.openUrl(link);
    return undefined;
  }
  const url = parseLinkOnHosts(link, LINK_HOSTS);
  if (url) return url.pathname + url.search;
  return parseUrl(link) ? undefined : link;
}

type Listener = (path: string) => void;

/** Follows what short links stand for, after noting which advertisement brought the customer. */
export const subscribeToBranch = (dispatch: LinkDispatch, listener: Listener): (() => void) =>
  attributionLinks.subscribe((link) => void handleAttributedLink(link, dispatch, listener));

export async function handleAttributedLink(
  { params, uri, error }: AttributedLink,
  dispatch: LinkDispatch,
  listener: Listener,
) {
  if (params?.['+clicked_branch_link']) {
    logger.info('Branch link received', { uri: uri && withoutQuery(uri) });
  }
  await noteCampaign(params, dispatch);
  if (error) {
    logger.error('Branch error during subscription', { error: parseBranchErrorMessage(error) });
  } else if (params) {
    const path = deepLinkPathOf(params);
    if (path === undefined) return;
    logger.debug('Opening branch link', { deeplink: withoutQuery(path) });
    listener(path);
  } else if (uri) {
    logger.debug('Branch uri parsing', { uri: withoutQuery(uri) });
    attributionLinks.openUrl(uri);
  } else logger.error('Branch subscription called with no parameters');
}

async function noteCampaign(params: AttributionParams | undefined, dispatch: LinkDispatch) {
  const utms = {
    utm_campaign: textOf(params?.['~campaign']),
    utm_medium: textOf(params?.['~feature']),
    utm_source: textOf(params?.['~channel']),
  };
  if (Object.values(utms).some(Boolean)) dispatch(addUTMS(utms));
  try {
    const firstParams = await attributionLinks.getFirstReferringParams();
    if (!isBranchCampaignForBanking([params, firstParams])) return;
    logger.info('Setting product intent to vantu_banking in branch campaign deeplink flow');
    updateStateWithDeepLinkParams(dispatch)({ productIntent: PRODUCT_TYPES.VANTU_BANKING });
  } catch (error) {
    logger.error('Error getting first referring params', { error, team_tag: 'SOAP' });
  }
}

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

function deepLinkPathOf(params: AttributionParams): string | undefined {
  const path = params.$deeplink_path;
  if (typeof path !== 'string') return undefined;
  const id = textOf(params.SRI);
  if (!id || /[?&]SRI=/.test(path)) return path;
  return `${path}${path.includes('?') ? '&' : '?'}SRI=${encodeURIComponent(id)}`;
}
