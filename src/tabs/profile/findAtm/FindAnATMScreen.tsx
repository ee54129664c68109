import { WebPageLayout } from '@/components/WebPageLayout';
import { config } from '@/core/settings/config';

/** A map of the cash machines, on a page of the website. */
export const FindAnATMScreen = () => (
  <WebPageLayout
    url={config.FIND_AN_ATM_URL}
    hasStorage
    mayLocate
    testID="find-an-atm-screen"
    pageTestID="find-an-atm"
  />
);
