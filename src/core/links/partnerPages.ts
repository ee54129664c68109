import { config } from '@/core/settings/config';
import { optional } from '@/core/settings/settings';

/** Partners to whose sites a customer may be sent back; comma-separated host names. */
const PARTNER_HOSTS = (optional.PARTNER_HOSTS || new URL(config.GROVANE_COM_MAIN_URL).hostname)
  .split(',')
  .map((host) => host.trim())
  .filter(Boolean);

/** A link says where the customer goes in the end, and anybody can write a link. */
export function isPartnerPage(address: string): boolean {
  try {
    const { protocol, hostname } = new URL(address);
    return (
      protocol === 'https:' &&
      PARTNER_HOSTS.some((host) => hostname === host || hostname.endsWith(`.${host}`))
    );
  } catch {
    return false;
  }
}
