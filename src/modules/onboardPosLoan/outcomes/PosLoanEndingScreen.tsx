/*
 * Draws the pages on which an application ends or gets stuck, all from one table. The route's name
 * picks the entry, which gives the title, the texts and, where there is one, the way back. Two
 * pages get something extra: the security freeze adds a button to lift it, and the credit score
 * page a picture. Pages titled as denied also stop the completion timer when they gain focus.
 */
import { type RouteProp, useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { PrimaryButton, TertiaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { LoanEnding } from '@/components/posLoan/ending/LoanEnding';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectPosLoanDeclineRecoveryActionUrl,
  selectPosLoanFirstNameFromApplicationOrProfile,
} from '@/domain/posLoan/posLoanSelectors';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';
import { usePosLoanExitOnboardingV2 } from '@/domain/posLoan/usePosLoanExitOnboardingV2';
import '@/components/posLoan/ending/strings';
import '../strings';

/**
 * More than a title: the screen compares with it to tell whether the lender has decided. An entry
 * that uses it will also stop the timer.
 */
const DENIED = 'posLoanOnboardingApplicationDeniedScreenTitle';
const BACK = 'tamloBackToGrovaneButton';

/** What each page says, and its way back with the event of the press. Some leave that to the partner's page. */
const ENDINGS = {
  PosLoanOnboardingApplicationDeniedScreen: {
    title: DENIED,
    texts: ['posLoanOnboardingApplicationDeniedScreenSubtitle'],
    back: [BACK, 'ProductLoans'],
  },
  PosLoanOnboardingApplicationDeclinedForDeliquencyScreen: {
    title: DENIED,
    texts: ['posLoanOnboardingApplicationDeclinedForDeliquencySubtitle'],
    back: [BACK, 'ProductLoans'],
  },
  PosLoanOnboardingApplicationDeclinedForSecurityFreezeScreen: {
    title: DENIED,
    texts: [
      'posLoanOnboardingApplicationDeclinedForSecurityFreezeSubtitle1',
      'posLoanOnboardingApplicationDeclinedForSecurityFreezeSubtitle2',
    ],
    back: [BACK, 'ProductLoans'],
  },
  PosLoanOnboardingApplicationDeclinedCreditScoreCrossSellScreen: {
    title: 'posLoanDeclineCreditScoreTitle',
    texts: ['posLoanDeclineCreditScoreSubtitle', 'posLoanDeclineCreditScoreBody'],
    back: ['posLoanDeclineCreditScoreBackToGrovaneButton', 'PayLaterCreditScoreBackToGrovane'],
  },
  PosLoanOnboardingSystemErrorScreen: {
    title: 'posLoanOnboardingSystemErrorTitle',
    texts: ['posLoanOnboardingSystemErrorSubtitle'],
    back: [BACK, 'PosLoanOnboardingSystemErrorClose'],
  },
  PosLoanOnboardingProfileMismatchErrorScreen: {
    title: 'posLoanOnboardingProfileMismatchErrorTitle',
    texts: ['posLoanOnboardingProfileMismatchErrorSubtitle'],
    back: [BACK, 'PosLoanOnboardingSystemErrorClose'],
  },
  PosLoanOnboardingUnavailableScreen: {
    title: 'posLoanOnboardingUnavailableTitle',
    texts: ['posLoanOnboardingUnavailableSubtitle'],
    back: [],
  },
  PosLoanPrequalGenericErrorScreen: {
    title: 'posLoanPrequalGenericErrorScreenTitle',
    texts: ['posLoanPrequalGenericErrorScreenSubtitle'],
    back: [],
  },
} as const;

/**
 * Given to the page and to its buttons alike, so a lookup by this id alone doesn't tell them
 * apart.
 */
const TEST_ID = 'pos-loan-ending';

/** Where everybody may lift a freeze, for applications that come without an address of their own. */
const UNFREEZE_URL = 'https://www.transunion.com/credit-freeze';

/**
 * Taken from the table's keys, so a new entry is accepted as a route name here without a second
 * list to keep up.
 */
type EndingName = keyof typeof ENDINGS;
type Props = { route: RouteProp<PosLoanOnboardingScreens, EndingName> };

/** Where an application ends without a loan, or can't go on. */
export function PosLoanEndingScreen({ route }: Props) {
  // The navigator must use this component only for routes named in the table. For another name the
  // lookup gives undefined, and taking it apart would throw.
  const { title, texts, back } = ENDINGS[route.name];
  // An empty back gives undefined for both, and the button is then left out. That is the case for
  // the unavailable and the prequal error pages.
  const [label, event] = back;
  const firstName = useAppSelector(selectPosLoanFirstNameFromApplicationOrProfile);
  const { exitOnboarding } = usePosLoanExitOnboardingV2();
  const isFrozen = route.name === 'PosLoanOnboardingApplicationDeclinedForSecurityFreezeScreen';
  // On the freeze page lifting the freeze is the main action, so the way back takes the lesser
  // style. Elsewhere it is the main button.
  const BackButton = isFrozen ? TertiaryButton : PrimaryButton;
  // Called on each page, because a hook can't stand behind a condition. The condition is passed in
  // instead.
  useStopTiming(title === DENIED);
  // An empty first name falls back to the word for sorry just as a missing one does, which is why
  // this is || and not ??. The name is handed to each title, whether or not its text uses it.
  return (
    <LoanEnding
      title={templateTs1(title, { firstName: firstName || templateTs1('sorry') })}
      texts={texts.map((text) => templateTs1(text))}
      picture={title === 'posLoanDeclineCreditScoreTitle' ? <CreditScorePicture /> : undefined}
      testID={TEST_ID}
    >
      {isFrozen && <UnfreezeButton />}
      {label && (
        <BackButton analytics={[event]} onPress={() => exitOnboarding()} testID={TEST_ID}>
          {templateTs1(label)}
        </BackButton>
      )}
    </LoanEnding>
  );
}

/** From the start of the application to the lender's no. */
function useStopTiming(isDecided: boolean) {
  const { stopManualTimeTracking } = useTimeTracker();
  // Runs on focus, and again if the callback changes while focused; hence the memoised callback,
  // which changes only with its two dependencies.
  useFocusEffect(
    useCallback(() => {
      // The page for a declined delinquency has the denied title and stops the timer. The system
      // error page has another title, so focusing it leaves the timer running.
      if (isDecided) stopManualTimeTracking('PayLaterCompletion');
    }, [isDecided, stopManualTimeTracking]),
  );
}

function UnfreezeButton() {
  // An address that came with the application goes first. The fallback steps in only for null or
  // undefined.
  const url = useAppSelector(selectPosLoanDeclineRecoveryActionUrl) ?? UNFREEZE_URL;
  return (
    <PrimaryButton
      analytics={['ProductLoans']}
      onPress={() => openUrlInBrowser(url)}
      testID={TEST_ID}
    >
      {templateTs1('posLoanOnboardingApplicationDeclinedUnFreezeWithTransunion')}
    </PrimaryButton>
  );
}

/**
 * Hidden from screen readers, as the title and texts already say what matters. The width follows
 * the page while the height stays at 260, and contain fits the whole picture in without cropping
 * it.
 */
const CreditScorePicture = () => (
  <ThemedImage
    source={require('../../../../assets/images/creditScore/creditScoreFtux/CreditScoreWelcome.webp')}
    width="100%"
    height={260}
    resizeMode="contain"
    aria-hidden
  />
);
