/*
 * Builds the page that presents the card's cash back figures and leads on to the application. A
 * caller can turn the constants into props with interstitialFigures; the template then shows the
 * percentages in a ribbon and hands the welcome bonus to the sections below. The continue button
 * lies in a footer that floats over the scrolling content, and the footer reports its height so
 * that the page can leave equal room at the end.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { useSafeInsets } from 'vantu-ui/hooks/useSafeInsets';
import { Button } from 'vantu-ui/molecules/button/Button';
import { RibbonOffer } from 'vantu-ui/molecules/RibbonOffer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import type {
  CreditCardConstants,
  CreditCardWelcomeBonus,
} from '@/domain/creditCard/sharedConstants';
import { toPercent } from '@/domain/transactions/transactionFormats';
import { CashRewardsMoreCoinsCreditCard } from '../cardArt/cardArt';
import { useBusy } from '../useStartApplication';
import { useTellFailure } from '../useTellFailure';
import { DisclaimerSection } from './DisclaimerSection';
import { GrovaneSpendCardSection } from './GrovaneSpendCardSection';
import '../strings';
import { WelcomeBonusSection } from './WelcomeBonusSection';

/**
 * The figures are optional because interstitialFigures yields undefined for each of them as long
 * as there are no constants.
 */
interface InterstitialTemplateProps {
  /** Percent. */
  cashBackPercentage?: number;
  cashBackPercentageGrovanePlus?: number;
  cashBackPercentageGrovane?: number;
  /**
   * Without it the bonus section is left out, while the disclaimer section still appears and gets
   * undefined.
   */
  welcomeBonus?: CreditCardWelcomeBonus;
  /**
   * Has to return a promise, as the button chains a catch onto the result.
   */
  onContinue: () => Promise<unknown>;
  testID: string;
}

/** What of the constants the page tells. */
export const interstitialFigures = (constants: CreditCardConstants | undefined) => ({
  cashBackPercentage: constants?.cash_back_percentage,
  cashBackPercentageGrovanePlus: constants?.cash_back_percentage_grovane_plus,
  cashBackPercentageGrovane: constants?.cash_back_percentage_grovane,
  welcomeBonus: constants?.cash_rewards?.welcome_bonus,
});

/** What the card earns, to those who may apply for it. */
export function OnboardingInterstitialTemplate(props: InterstitialTemplateProps) {
  const { welcomeBonus, onContinue, testID } = props;
  // Stays 0 until the footer has been laid out. The empty Box at the end of the scroll content
  // then takes this height, so the last lines can be scrolled clear of the footer.
  const [footerHeight, setFooterHeight] = useState(0);
  // A rejection of onContinue goes to tellFailure before run sees it, so run's task settles only
  // after the failure has been handled, and the button then stops loading.
  const { isBusy, run } = useBusy();
  const tellFailure = useTellFailure('Start');
  return (
    <Box flex={1}>
      <ScrollLayout
        withoutGutter
        headerHeight={useHeaderHeight()}
        backgroundColor="backgroundSecondary"
        safeAreaEdges={['left', 'right']}
        testID={`${testID}-interstitial-screen`}
      >
        <Box alignItems="center" overflow="hidden">
          <CashRewardsMoreCoinsCreditCard />
        </Box>
        <Headline
          size="medium"
          title={templateTs1('creditCardInterstitialTitle')}
          testID={`${testID}-interstitial`}
        />
        <Box marginHorizontal="m" marginBottom="l">
          <RibbonOffer
            headerVariant="large"
            RibbonInfoData={[
              figure('GrovanePlus', props.cashBackPercentageGrovanePlus),
              figure('Grovane', props.cashBackPercentageGrovane),
              figure('Everywhere', props.cashBackPercentage),
            ]}
          />
        </Box>
        {welcomeBonus ? <WelcomeBonusSection {...welcomeBonus} testID={testID} /> : null}
        <GrovaneSpendCardSection />
        <DisclaimerSection welcomeBonus={welcomeBonus} testID={testID} />
        <Box height={footerHeight} />
      </ScrollLayout>
      <CreditCardBlurFooter onHeight={setFooterHeight}>
        <Button
          color="productCreditCard"
          loading={isBusy}
          onPress={() => run(() => onContinue().catch(tellFailure))}
          analytics={['CreditCardInterstitialButton']}
          testID={`${testID}-interstitial-button`}
        >
          {templateTs1('creditCardInterstitialButton')}
        </Button>
      </CreditCardBlurFooter>
    </Box>
  );
}

/**
 * Only undefined leaves the header empty; a percentage of 0 is still formatted and shown. The
 * label below it appears either way.
 */
const figure = (place: 'GrovanePlus' | 'Grovane' | 'Everywhere', percentage?: number) => ({
  header: percentage === undefined ? undefined : toPercent(percentage),
  tertiaryHeader: templateTs1(`creditCardInterstitialCashBack${place}`),
});

/**
 * The height reported includes the padding and the bottom inset, since the inset's Box lies inside
 * the measured one. A layout change reports it anew.
 */
interface BlurFooterProps {
  /** Told how much of the content's end the footer hides. */
  onHeight: (height: number) => void;
  children: React.ReactNode;
}

/** Floats over the end of the content, which shows through. */
const CreditCardBlurFooter = ({ onHeight, children }: BlurFooterProps) => (
  <Box
    position="absolute"
    bottom={0}
    left={0}
    right={0}
    padding="m"
    backgroundColor="translucentBackgroundSecondary"
    onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
  >
    {children}
    <Box height={useSafeInsets().bottom} />
  </Box>
);
