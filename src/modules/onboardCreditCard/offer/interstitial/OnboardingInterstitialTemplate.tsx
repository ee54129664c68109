import { type ReactNode, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { useSafeInsets } from 'vantu-ui/hooks/useSafeInsets';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { Button } from 'vantu-ui/molecules/button/Button';
import { RibbonOffer } from 'vantu-ui/molecules/RibbonOffer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { GrovaneSpendCard } from '@/components/cards/art/creditCards';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectChosenApplicationFlow } from '@/domain/creditCard/application/applicationSelectors';
import type { CreditCardConstants } from '@/domain/creditCard/sharedConstants';
import { toPercent } from '@/domain/transactions/transactionFormats';
import { CashRewardsMoreCoinsCreditCard } from '../cardArt/cardArt';
import { useBusy } from '../useBusy';
import { DisclaimerSection } from './DisclaimerSection';
import { WelcomeBonusSection } from './WelcomeBonusSection';
import '../strings';

interface InterstitialTemplateProps {
  /** Figures that aren't known are left out. */
  constants?: CreditCardConstants;
  onContinue: () => unknown;
  testID: string;
}

/** Has room for three large figures side by side. */
const WIDE_PHONE = 390;

/** What the card earns, to those who may apply for it. */
export function OnboardingInterstitialTemplate(props: InterstitialTemplateProps) {
  const { constants, onContinue, testID } = props;
  const welcomeBonus = constants?.cash_rewards?.welcome_bonus;
  const { width } = useThemedWindowDimensions();
  const [footerHeight, setFooterHeight] = useState(0);
  const { isBusy, run } = useBusy('Start');
  const isPreQual = useAppSelector(selectChosenApplicationFlow) === 'PRE_QUALIFICATION';
  return (
    <Box flex={1}>
      <ScrollLayout
        withoutGutter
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
            headerVariant={width < WIDE_PHONE ? 'small' : 'large'}
            RibbonInfoData={[
              figure('GrovanePlus', constants?.cash_back_percentage_grovane_plus),
              figure('Grovane', constants?.cash_back_percentage_grovane),
              figure('Everywhere', constants?.cash_back_percentage),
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
          onPress={() => run(onContinue)}
          analytics={['CreditCardInterstitialButton']}
          testID={`${testID}-interstitial-button`}
        >
          {templateTs1(`creditCardInterstitialButton${isPreQual ? 'PreQual' : 'Apply'}`)}
        </Button>
      </CreditCardBlurFooter>
    </Box>
  );
}

const figure = (place: 'GrovanePlus' | 'Grovane' | 'Everywhere', percentage?: number) => ({
  header: percentage === undefined ? undefined : toPercent(percentage),
  tertiaryHeader: templateTs1(`creditCardInterstitialCashBack${place}`),
});

interface BlurFooterProps {
  /** Told how much of the content's end the footer hides. */
  onHeight: (height: number) => void;
  children: ReactNode;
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

/** The card that may be offered in place of the one above. */
const GrovaneSpendCardSection = () => (
  <Box marginBottom="m">
    <Box flexDirection="row" alignItems="center" margin="m" gap="xl">
      {useIsEnlarged() ? null : <GrovaneSpendCard width={111} height={70} />}
      <Box flex={1}>
        <Text variant="title-xs-medium">{templateTs1('grovaneSpendCard')}</Text>
        <Text variant="title-s-bold" marginTop="xtiny" marginBottom="tiny">
          {templateTs1('creditCardInterstitialGrovaneSpendCardTitle')}
        </Text>
        <Text variant="title-xs-regular">
          {templateTs1('creditCardInterstitialGrovaneSpendCardSubtitle')}
        </Text>
      </Box>
    </Box>
    <Text variant="title-xs-regular" color="contentTertiary" marginHorizontal="m">
      {templateTs1('creditCardInterstitialGrovaneSpendCardDisclaimer')}
    </Text>
  </Box>
);
