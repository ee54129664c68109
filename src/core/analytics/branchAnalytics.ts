import type { AttributionClient } from '@/platform/analytics';
import { recordAnalyticsCall } from './recordAnalyticsCall';

/** The steps of sign-up by which an advertisement's success is measured. */
const TrackableOnboardingScreens = [
  'StartPhonePasswordlessOnboardingScreen',
  'OnboardingFrontDoorScreen',
  'OnboardingFrontDoorV2Screen',
  'IdentityScreen',
  'OrganicApplicationReviewScreen',
  'OnboardingApplicationApprovedScreen',
];
const TrackableOnboardingCustomEvents = ['OnboardingOrganicApplicationApproved'];

/** Tells the attribution service of a screen visit, when it is one of those it hears of. */
export function screenInBranch(name: string) {
  if (TrackableOnboardingScreens.includes(name)) logBranchEvent(`SCREEN: ${name}`);
}

export function trackInBranch(name: string) {
  if (TrackableOnboardingCustomEvents.includes(name)) logBranchEvent(`TRACK: ${name}`);
}

const attributionClient: AttributionClient = {
  async logEvent({ name, customData }) {
    recordAnalyticsCall({ type: 'attribution', name, properties: customData });
  },
};

function logBranchEvent(name: string) {
  // Attribution is never worth a failure of the step it counts.
  attributionClient
    .logEvent({ name, alias: name, contentItems: [], customData: {} })
    .catch(() => {});
}
