import type { ComponentType } from 'react';
import { RecoveryEmailOTP, RecoveryPhoneOTP } from './RecoveryContactCodes';
import { RecoveryEditPhone } from './RecoveryEditPhone';
import type { RecoveryFlow, RecoveryPageProps, RecoveryPages } from './RecoveryFlow';
import { RecoveryInitialOTP } from './RecoveryInitialOTP';
import { RecoveryInterstitial } from './RecoveryInterstitial';

const PAGES: { [Page in keyof RecoveryPages]: ComponentType<RecoveryPageProps<Page>> } = {
  Interstitial: RecoveryInterstitial,
  InitialOTP: RecoveryInitialOTP,
  EmailOTP: RecoveryEmailOTP,
  EditPhone: RecoveryEditPhone,
  PhoneOTP: RecoveryPhoneOTP,
};

interface Props {
  flow: RecoveryFlow;
  /** One of the flow's recovery, whose name ends in the page's. */
  route: { name: string; params?: object };
}

/** The pages by which an applicant gets an account back that they had before. */
export function RecoveryPage({ flow, route }: Props) {
  const name = route.name.slice(`${flow.name}Recovery`.length) as keyof RecoveryPages;
  const Page = PAGES[name] as ComponentType<{ flow: RecoveryFlow }>;
  return <Page flow={flow} {...route.params} />;
}
