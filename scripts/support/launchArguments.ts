/** What the app can be started with, in the query of its address. Builds for customers read none. */
export const LAUNCH_ARGUMENTS = [
  'platform',
  'wiremockPort',
  'partners',
  'gallery',
  'isE2ETest',
  'detoxAutoLogin',
  'mockUserSessionCount',
  'e2eToken',
  'e2eShouldSkipBrazePermission',
  'e2eDetoxPatchInlineLink',
  'e2eShouldDisplayPoints',
  'e2eShouldDisplayAllFeaturedTiles',
  'e2eDisplayAllNBATiles',
  'e2eShouldDisplayPopovers',
  'e2eShouldSkipCreditCardFTUX',
  'messageLink',
  'utm_source',
  'utm_content',
  'utm_campaign',
  'utm_medium',
  'utm_term',
] as const;

export type LaunchArgument = (typeof LAUNCH_ARGUMENTS)[number];

export function isLaunchArgument(name: string): name is LaunchArgument {
  return LAUNCH_ARGUMENTS.some((known) => known === name);
}
