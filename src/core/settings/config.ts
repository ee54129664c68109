import { helpPageSettings } from './helpPageSettings';
import { identitySettings } from './identitySettings';
import { legalPageSettings } from './legalPageSettings';
import { linkSettings } from './linkSettings';
import { partnerPageSettings } from './partnerPageSettings';
import { phoneNumberSettings } from './phoneNumberSettings';
import { serviceSettings } from './serviceSettings';
import { switchSettings } from './switchSettings';

/** Everything a deployment sets, fixed when the app is built; nothing in it is secret. */
export const config = {
  ...serviceSettings,
  ...identitySettings,
  ...linkSettings,
  ...switchSettings,
  ...phoneNumberSettings,
  ...helpPageSettings,
  ...legalPageSettings,
  ...partnerPageSettings,
} as const;
