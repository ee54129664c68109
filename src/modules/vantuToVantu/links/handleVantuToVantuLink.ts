/*
 * Chooses a screen from the link and the customer's state, without navigating itself. The checks
 * run from the broadest to the narrowest and the first that applies wins: outage, access,
 * onboarding, and only then the link's own content.
 */
import { baseLogger } from '@/core/logger/baseLogger';
import type { BankingFlagsAvailability } from '@/domain/banking/availability/availabilityFlags';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';
import { VANTU_TO_VANTU_TRANSFER_SOURCE } from '@/domain/vantuToVantu/transferTypes';
import type { VantuToVantuRoutes, VantuToVantuTransferRouteParams } from '../routes';
import { readLinkPath } from './personLinks';

const logger = baseLogger.extend('Linking');

export type VantuToVantuLinkOptions = {
  path: string;
  isDownstateEnabled: boolean;
  bankingFlagsAvailability: BankingFlagsAvailability;
  isVantuToVantuEnabled: boolean;
  isVantuToVantuOnboardingCompleted: boolean;
  isVantuToVantuExperimentalFlowEnabled: boolean;
};

type LinkTarget = {
  name: keyof VantuToVantuRoutes | 'Balance';
  params?: VantuToVantuTransferRouteParams;
};

/** Where a link for paying people leads this customer. */
export function handleVantuToVantuLink(options: VantuToVantuLinkOptions): LinkTarget {
  const { isDownstateEnabled, bankingFlagsAvailability } = options;
  // The availability flag counts only while the downstate feature is on; with it off, an outage
  // changes nothing here.
  if (isDownstateEnabled && !isBankingFeatureAvailable(bankingFlagsAvailability.VANTU_TO_VANTU)) {
    logger.info('VANTU_TO_VANTU unavailable due to downstate, return to BALANCE');
    return { name: 'Balance' };
  }
  if (!options.isVantuToVantuEnabled) return { name: 'Balance' };

  const isV2 = options.isVantuToVantuExperimentalFlowEnabled;
  // The link is not passed on from here, so the landing screen doesn't learn who was to be paid.
  if (!options.isVantuToVantuOnboardingCompleted) {
    return { name: isV2 ? 'VantuToVantuLandingV2' : 'VantuToVantuLanding' };
  }
  const link = readLinkPath(options.path);
  // A path that can't be read and any action but "send" end at the search, "request" included. In
  // the params below, a source that isn't a known one becomes undefined, and the user name still
  // leads to the transfer.
  if (link?.action !== 'send') return { name: 'VantuToVantuRecipientSearch' };
  return {
    name: isV2 ? 'VantuToVantuTransferV2' : 'VantuToVantuTransfer',
    params: {
      username: link.username,
      source: Object.values(VANTU_TO_VANTU_TRANSFER_SOURCE).find((each) => each === link.source),
      transferType: 'INTERNAL_SEND',
      action: 'send',
    },
  };
}
