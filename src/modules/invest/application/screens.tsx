import type { ReactNode } from 'react';
import { ApplicationProgress, ApplicationTitle } from '@/components/onboarding/ApplicationTitle';
import { closeButtonHeaderWithCustomPress } from '@/core/header/closeButtonHeaders';
import { screenOptions } from '@/core/header/navigationHeader';
import { DIALOG_PAGE } from '@/core/navigation/dialogPage';
import type { StackScreens } from '@/core/navigation/makeStack';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectInvestApplicationData } from '@/domain/invest/investApplicationApi';
import type { InvestNavigation, InvestRoutes } from '../routes';
import { AccountAgreementScreen } from './AccountAgreementScreen';
import { CompanyAndTickerScreen } from './CompanyAndTickerScreen';
import { CrossSellInterstitialScreen } from './CrossSellInterstitialScreen';
import { EmployerAddressScreen } from './EmployerAddressScreen';
import { FinanceScreen } from './FinanceScreen';
import { hasCompanyStep } from './nextPage';
import {
  ApplicationDeclinedInterstitialScreen,
  ApplicationPendingInterstitialScreen,
  InvestExitSpeedBumpModal,
} from './outcomeScreens';
import { RegulatoryScreen } from './RegulatoryScreen';
import { VerifyPIIScreen } from './VerifyPIIScreen';
import './strings';

const COMPANY_STEP = 2;

const STEPS: [page: keyof InvestRoutes, step: number][] = [
  ['CrossSellInterstitial', 0],
  ['VerifyPII', 0],
  ['RegulatoryScreen', 1],
  ['CompanyAndTicker', COMPANY_STEP],
  ['FinanceScreen', 3],
  ['EmployerAddress', 3],
  ['AccountAgreement', 4],
];

/** Tells the headers of an application how far it has come. */
export function InvestApplicationProgress({ children }: { children: ReactNode }) {
  const application = useAppSelector(selectInvestApplicationData);
  return (
    <ApplicationProgress
      name={{
        text: templateTs1('investApplicationTitle'),
        testID: 'invest-application-title',
        bars: {
          skippedSteps: hasCompanyStep(application) ? [] : [COMPANY_STEP],
          product: 'Invest',
          testID: 'invest-progress-bar',
        },
      }}
      steps={STEPS}
    >
      {children}
    </ApplicationProgress>
  );
}

type Place = { navigation: Pick<InvestNavigation, 'navigate'> };

/** The header of a page of the application; closing asks first. */
const page =
  ({ showHeaderLeft = true } = {}) =>
  ({ navigation }: Place) =>
    screenOptions({
      headerTitle: () => <ApplicationTitle />,
      headerStyle: { backgroundColor: 'backgroundSecondary' },
      header: closeButtonHeaderWithCustomPress({
        showHeaderLeft,
        onPress: () => navigation.navigate('ExitSpeedbumpModal'),
      }),
    });

/** Whoever is here leaves by the button alone: the application is done. */
const outcome = { headerShown: false, gestureEnabled: false } as const;

export const applicationScreens = {
  CrossSellInterstitial: {
    screen: CrossSellInterstitialScreen,
    options: page({ showHeaderLeft: false }),
  },
  VerifyPII: { screen: VerifyPIIScreen, options: page() },
  RegulatoryScreen: { screen: RegulatoryScreen, options: page() },
  CompanyAndTicker: { screen: CompanyAndTickerScreen, options: page() },
  FinanceScreen: { screen: FinanceScreen, options: page() },
  EmployerAddress: { screen: EmployerAddressScreen, options: page() },
  AccountAgreement: { screen: AccountAgreementScreen, options: page() },
  ApplicationPending: { screen: ApplicationPendingInterstitialScreen, options: outcome },
  ApplicationDeclined: { screen: ApplicationDeclinedInterstitialScreen, options: outcome },
  ExitSpeedbumpModal: {
    screen: InvestExitSpeedBumpModal,
    options: DIALOG_PAGE,
  },
} satisfies Partial<StackScreens<InvestRoutes>>;
