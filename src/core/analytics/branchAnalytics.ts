import { attributionClient } from '@/platform/links/attributionLinks';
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

function logBranchEvent(name: string) {
  if (!attributionClient) {
    recordAnalyticsCall({ type: 'attribution', name, properties: {} });
    return;
  }
  // Attribution is never worth a failure of the step it counts.
  attributionClient
    .logEvent({ name, alias: name, contentItems: [], customData: {} })
    .catch(() => {});
}
