import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { UnspentLoanBulletins } from '@/components/posLoan/inStore/UnspentLoanBulletins';
import { LayoutTabBarPaddingBox } from '@/components/tabBar';
import { LoadedContent } from '@/core/layout/LoadedContent';
import { SegmentedControlScrollLayout } from '@/core/layout/SegmentedControlScrollLayout';
import { useOpenLink } from '@/core/links/useOpenLink';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { payLaterLogger } from '@/domain/payLater/useLogQueryOutcome';
import { InProgressLoanDetails } from '../details/InProgressLoanDetails';
import { LoanNavButtons } from '../details/LoanNavButtons';
import { useGetLoanById } from '../details/useGetLoanById';
import { usePaySheetHandler } from '../details/usePaySheetHandler';
import { PaySheet } from '../payment/PaySheet';
import { useOnSuccessfulPaymentEffect } from '../payment/useOnSuccessfulPaymentEffect';
import type { PayLaterHomeRoutes } from '../routes';
import { CompletedLoansTab } from './CompletedLoansTab';
import { InProgressLoansTab } from './InProgressLoansTab';
import { NoInProgressLoansTab, PurchasePowerTab, SkeletonTab } from './NoLoansInProgress';
import { type PayLaterHome, usePayLaterHome, useRefreshPayLaterHome } from './usePayLaterHome';
import { useWelcomeToPayLater } from './useWelcomeToPayLater';
import './strings';

type Props = { route: RouteProp<PayLaterHomeRoutes, 'PayLaterScreen'> };

/** What the customer bought to pay later: what is due on it, and what is paid off. */
export function PayLaterScreen({ route }: Props) {
  const navigation = useNavigation<NativeStackNavigationProp<PayLaterHomeRoutes>>();
  const home = usePayLaterHome();
  const loanId = home.onlyLoan?.loan_id;
  useScreenFocusTimer('PayLaterScreen');
  useWelcomeToPayLater();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <LoanNavButtons loanId={loanId} origin="PAY_LATER_HOME" />,
    });
  }, [navigation, loanId]);
  const { loanToPay, paySheetRef, pay } = usePaySheetOfLoans();
  useOnSuccessfulPaymentEffect({
    show: route.params?.showLoanPaymentSuccessExperience === true,
    showToast: true,
    loanId: loanToPay,
    onComplete: () => {
      payLaterLogger.info('Pay Later Core - Success - Successful payment in Pay Later Screen');
      navigation.setParams({ showLoanPaymentSuccessExperience: false });
    },
  });
  return (
    <>
      <SegmentedControlScrollLayout
        product="Loans"
        options={[templateTs1('payLaterTabInProgress'), templateTs1('payLaterTabCompleted')]}
        analytics={['PayLater']}
        enableRefresh
        onRefresh={useRefreshPayLaterHome()}
        testID="pay-later-screen"
      >
        <Box>
          <Box paddingHorizontal="gutter">
            <UnspentLoanBulletins />
          </Box>
          {loanId ? (
            <OnlyLoan loanId={loanId} onPayPress={pay} />
          ) : (
            <Page home={home}>
              <InProgress home={home} onPayPress={pay} />
            </Page>
          )}
        </Box>
        <Page home={home}>
          <CompletedLoansTab />
        </Page>
      </SegmentedControlScrollLayout>
      {loanToPay ? (
        <PaySheet key={loanToPay} actionSheetRef={paySheetRef} loanId={loanToPay} />
      ) : null}
    </>
  );
}

/**
 * One sheet at a time, for the loan whose button was pressed. It isn't part of the lists: while it pays,
 * they may find that a loan is paid off, and change.
 */
function usePaySheetOfLoans() {
  const { paySheetRef, openPaySheet } = usePaySheetHandler();
  // Each press is a record of its own, so that the same loan's sheet opens again.
  const [pressed, setPressed] = useState<{ loanId: string }>();
  // By now the sheet for the loan is there to be opened.
  useEffect(() => {
    if (pressed) openPaySheet();
  }, [pressed, openPaySheet]);
  return {
    loanToPay: pressed?.loanId,
    paySheetRef,
    pay: (loanId: string) => setPressed({ loanId }),
  };
}

type PayPress = { onPayPress: (loanId: string) => void };

const Page = ({ home, children }: { home: PayLaterHome; children: ReactNode }) => (
  <>
    <LoadedContent
      query={home.query}
      failedTitle={templateTs1('payLaterHomeLoadFailed')}
      outdatedText={templateTs1('payLaterHomeOutdated')}
      skeleton={<SkeletonTab />}
      testID="pay-later-home"
    >
      {() => children}
    </LoadedContent>
    <LayoutTabBarPaddingBox />
  </>
);

/** The loans that are being paid back, or what could be bought next. */
function InProgress({ home, onPayPress }: { home: PayLaterHome } & PayPress) {
  const { hasLoans, purchasePower } = home;
  const { navigate } = useNavigation();
  const openLink = useOpenLink();
  const learnMore = () => navigate('PayLater', { screen: 'PayLaterPurchasePower' });
  if (hasLoans) {
    return (
      <InProgressLoansTab
        purchasePower={purchasePower ?? 0}
        onPurchasePowerPress={learnMore}
        onPayPress={onPayPress}
      />
    );
  }
  if (purchasePower === undefined) return <SkeletonTab />;
  if (purchasePower <= 0) return <NoInProgressLoansTab />;
  return (
    <PurchasePowerTab
      purchasePowerAmount={purchasePower}
      onShopNowPress={() => openLink(config.GROVANE_COM_MAIN_URL)}
      onLearnMorePress={learnMore}
    />
  );
}

/** With all that can be said of it, so that nobody has to open it from a list of one. */
const OnlyLoan = ({ loanId, onPayPress }: { loanId: string } & PayPress) => (
  <>
    <InProgressLoanDetails query={useGetLoanById(loanId)} onPayPress={() => onPayPress(loanId)} />
    <LayoutTabBarPaddingBox />
  </>
);
