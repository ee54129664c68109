/*
 * Renders a sign-up page from the interstitial template, with no cells and a button whose press
 * handler does nothing. Importing './strings' matters for its side effect, as it registers the
 * 'signup' text that is looked up here.
 */
import { CellsInterstitial } from 'vantu-ui/templates/interstitials/CellsInterstitial';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { useInterstitialReducedHeight } from '@/core/layout/useInterstitialReducedHeight';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Its button only counts who would sign up for checking and savings. */
export function CheckingSavingSignUp() {
  const { colors } = useDesignTheme();
  return (
    <CellsInterstitial
      headerHeight={useInterstitialReducedHeight()}
      cellsData={[]}
      colors={[colors.accentA, colors.accentALight]}
      primaryButtonText={templateTs1('signup')}
      primaryButtonAnalytics={['CheckingSavingSignUpButtonTapped']}
      onPrimaryButtonPress={() => {}}
      testID=""
    />
  );
}
