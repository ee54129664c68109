import { config } from '@/core/settings/config';
import { VANTU_TO_VANTU_TRANSFER_SOURCE } from '@/domain/transfers/accounts/transferTypes';

/** Printed and shared codes outlive a change of host, so they all keep to the oldest one. */
export const toSendLink = (username: string): string =>
  `https://${config.LINK_HOST_LEGACY_DROVANA}/link/vantuToVantu/send/${encodeURIComponent(username)}/${VANTU_TO_VANTU_TRANSFER_SOURCE.QRCode}`;
