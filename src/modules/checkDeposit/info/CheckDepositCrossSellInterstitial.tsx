/*
 * Lays out a page about depositing checks whose one button leads to setting up direct deposit. The
 * query hook has the shared constants loaded, and the two selectors read the monthly goals from
 * the store, so the page renders again when they arrive. Until both are there, it does without the
 * paragraph that names them.
 */
import {
  ButtonsContainer,
  Disclaimer,
  PrimaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { Text } from 'vantu-ui/organisms/interstitial/Text';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import {
  selectMinMonthlyBalanceFormatted,
  selectMinMonthlyDDFormatted,
  useGetConstantsQuery,
} from '@/core/api/sharedConstants/sharedConstantsApi';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/**
 * Shared by the page and its parts. The two body texts add -1 and -2, so that tests can tell them
 * apart.
 */
const TEST_ID = 'check-deposit-cross-sell';

/** What customers must do before they can deposit checks. */
export function CheckDepositCrossSellInterstitial() {
  // Called for its effect alone: it requests the constants and subscribes to them, while the
  // values are read through the selectors below. Without it, the goals would depend on something
  // else having loaded them.
  useGetConstantsQuery();
  const depositGoal = useAppSelector(selectMinMonthlyDDFormatted);
  const balanceGoal = useAppSelector(selectMinMonthlyBalanceFormatted);
  // DirectDeposit is a screen nested inside MoveMoney, so it is named in the params rather than
  // opened as a route of its own.
  const setUpDirectDeposit = useOpenRoute('MoveMoney', {
    screen: 'DirectDeposit',
    params: { isChildFlow: true },
  });
  // The second paragraph mentions both goals, so one alone isn't enough to show it. The ternary
  // yields null where a plain && could yield an empty string, which React Native doesn't accept
  // outside a text element.
  return (
    <ModularInterstitial
      product="Cash"
      backgroundColor="backgroundPrimary"
      HeaderIllustration={
        <LargeIcon name="CashControlCheckDeposit" containerHeight={200} testID={TEST_ID} />
      }
      Header={
        <Headline
          size="large"
          title={templateTs1('rdcCrossSellInterstitialHeader')}
          testID={TEST_ID}
        />
      }
      Body={
        <>
          <Text textAlign="center" testID={`${TEST_ID}-1`}>
            {templateTs1('rdcCrossSellInterstitialBody1')}
          </Text>
          {depositGoal && balanceGoal ? (
            <Text textAlign="center" testID={`${TEST_ID}-2`}>
              {templateTs1('rdcCrossSellInterstitialBody2', { depositGoal, balanceGoal })}
            </Text>
          ) : null}
        </>
      }
      Disclaimer={
        <Disclaimer textAlign="left" testID={TEST_ID}>
          {templateTs1('rdcCrossSellInterstitialDisclaimer')}
        </Disclaimer>
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={setUpDirectDeposit}
            analytics={['CheckDepositCrossSellInterstitialButton']}
            testID={TEST_ID}
          >
            {templateTs1('rdcCrossSellInterstitialButton')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}
