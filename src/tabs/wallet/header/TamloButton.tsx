/*
 * Renders the header's scan button together with the sheet that offers a first card. A press takes
 * one of three ways: to the sheet if the customer is known to have no card, to the intro if that
 * should be shown, or else straight to the scanner. On web nothing is rendered, but the hooks
 * still run.
 */
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import { selectIsLoansOnlyUser } from '@/core/enrollments/enrollmentSelectors';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetWalletCardsQuery } from '@/domain/wallet/haldenWalletApi';
import { useShowWalletFTUXIntroInterstitial } from '@/domain/wallet/useShowWalletFTUXIntroInterstitial';
import { useTamloQRNavigation } from '@/domain/wallet/useTamloQRNavigation';
import { isWeb } from '@/platform/os';
import { WalletGetStartedSheet } from './WalletGetStartedSheet';
import '../strings';

/** Leads to the scanner for registers, and whoever has no card yet to adding one first. */
export function TamloButton() {
  const { data } = useGetWalletCardsQuery({ includeRemoved: false });
  // Stays undefined until data arrives, which is not the same as false: an empty list, or one with
  // only REMOVED cards, gives false and opens the sheet, while undefined goes on to scan.
  const hasCards = data?.cards.some(({ state }) => state !== 'REMOVED');
  const { navigateToTamloQR } = useTamloQRNavigation();
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  const addCard = useOpenRoute('Wallet', {
    screen: 'AddCardScreen',
    params: { shouldGoToScan: true },
  });
  const intro = useShowWalletFTUXIntroInterstitial();
  const scan = () =>
    intro.shouldShowWalletFTUXIntroInterstitial
      ? void intro.showWalletFTUXIntroInterstitial({ actionType: 'navigate_qr' })
      : navigateToTamloQR();
  // Comes before the early return so that web reports its disabled status too.
  useReportPayEntry();
  // Registers are for phones.
  if (isWeb()) return null;
  return (
    <>
      <NavigationHeaderAction
        icon="TitleBarScanQr"
        accessibilityLabel={templateTs1('tamloNavButtonLabel')}
        // Until the cards are known, the scanner finds out itself whether one can pay.
        onPress={hasCards === false ? openSheet : scan}
        analytics={['PayWithVANTU']}
        testID="tamlo-nav-button"
      />
      <WalletGetStartedSheet
        actionSheetRef={actionSheetRef}
        onPressAddACard={() => {
          // Closed first, so that the sheet isn't still open when the customer comes back from
          // adding a card.
          closeSheet();
          addCard();
        }}
      />
    </>
  );
}

const DISABLED = { status: 'disabled' } as const;
/**
 * The keys are the boolean as text, so true picks LOADED['true']. Being constants, the objects
 * keep their identity between renders.
 */
const LOADED = {
  true: { status: 'loaded', properties: { IsLoanOnlyUser: true } },
  false: { status: 'loaded', properties: { IsLoanOnlyUser: false } },
} as const;

function useReportPayEntry() {
  const isLoansOnly = useAppSelector(selectIsLoansOnlyUser);
  useLoadEvent('PayWithVANTU', isWeb() ? DISABLED : LOADED[`${isLoansOnly}`]);
}
