import { getAppVersionNumber } from '@/platform/device/getAppVersionNumber';

export type FlagService = {
  /** Phones and browsers have one each. */
  key: string;
  /** The address of a service that is asked in place of LaunchDarkly. */
  standIn?: string;
};

const nothing = () => {};

/** What LaunchDarkly's clients for phones and for browsers are told alike. */
export const clientOptions = ({ standIn }: FlagService) => ({
  applicationInfo: { id: 'tamlo', version: getAppVersionNumber() },
  privateAttributes: ['firstName', 'lastName', 'email'],
  diagnosticOptOut: true,
  // Otherwise the addresses that it asks at hold names and e-mail addresses, and whoever passes them on keeps those.
  useReport: true,
  // It would print whom it asks for.
  logger: { debug: nothing, info: nothing, warn: nothing, error: nothing },
  ...(standIn && { baseUri: standIn, streamUri: standIn, eventsUri: standIn, sendEvents: false }),
});
