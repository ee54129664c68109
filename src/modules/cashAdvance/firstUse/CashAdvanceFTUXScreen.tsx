/*
 * Shows the introduction to cash advance, with one main button whose label and action follow the
 * customer's current step, and a second one to leave. useFirstUse works out the step and supplies
 * the actions; the screen only maps the step to a subtitle and a button. The link in the
 * disclaimer opens the program details sheet.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { SpannableText } from 'vantu-ui/molecules/SpannableText';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import {
  ButtonsContainer,
  type FooterButtonProps,
  PrimaryButton,
  TertiaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { CashAdvanceProgramDetailsSheet } from '@/components/cashAdvance/CashAdvanceProgramDetailsSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import { AdvanceImage } from './AdvanceImage';
import { type FirstUseStep, useFirstUse } from './useFirstUse';
import '../strings';

const TEST_ID = 'cash-advance-ftux';

/** Where there is something else to say first. */
const SUBTITLES: Partial<Record<FirstUseStep, string>> = {
  failed: 'cashAdvanceLoadFailedTitle',
  unavailable: 'cashAdvanceUnavailableText',
};

/** Introduces cash advance, and turns it on. */
export function CashAdvanceFTUXScreen() {
  // Called once here and handed down to the button, because the hook keeps state of its own. A
  // second call inside the button would have a separate record of whether cash advance was just
  // turned on, and would run its own loader and navigation effect.
  const firstUse = useFirstUse();
  const { actionSheetRef, openSheet } = useSheet();
  // The sheet sits beside the interstitial rather than in one of its slots, and is opened through
  // actionSheetRef. Only the failed and unavailable steps have a subtitle of their own; for
  // request, say, the lookup gives undefined and the usual introduction text is used.
  return (
    <>
      <ModularInterstitial
        product="Cash"
        HeaderIllustration={<AdvanceImage />}
        Header={
          <Headline
            size="large"
            title={templateTs1('cashAdvanceFirstUseTitle')}
            subtitle={templateTs1(SUBTITLES[firstUse.step] ?? 'cashAdvanceFirstUseText')}
            testID={`${TEST_ID}-headline`}
          />
        }
        Disclaimer={
          <Box marginHorizontal="xxl" marginBottom="m">
            <SpannableText
              variant="title-xs-regular"
              color="contentTertiary"
              textAlign="center"
              text={templateTs1('cashAdvanceFirstUseDisclaimer')}
              spans={[
                {
                  text: templateTs1('cashAdvanceFirstUseDisclaimerLink'),
                  color: 'productCashPrimary',
                  isUnderlined: true,
                  onPress: openSheet,
                },
              ]}
              testID={`${TEST_ID}-disclaimer`}
            />
          </Box>
        }
        Footer={
          <ButtonsContainer>
            <NextStepButton {...firstUse} />
            <TertiaryButton
              onPress={firstUse.leave}
              analytics={['CashAdvanceFTUXNotNow']}
              testID={TEST_ID}
            >
              {templateTs1('cashAdvanceOptInNotNowButton')}
            </TertiaryButton>
          </ButtonsContainer>
        }
        testID={TEST_ID}
      />
      <CashAdvanceProgramDetailsSheet
        actionSheetRef={actionSheetRef}
        cashAdvanceRequestFeePercentage={firstUse.account.cashAdvanceRequestFeePercentage}
        testID={`${TEST_ID}-details`}
      />
    </>
  );
}

/**
 * Being a full record, the table won't compile when a step is added without a button. All entries
 * are built on each render, but only the one for the current step is used. Loading and unavailable
 * keep the opt-in label and have no press handler: the first shows as loading, the second as
 * disabled.
 */
function NextStepButton(props: ReturnType<typeof useFirstUse>) {
  const button: Record<FirstUseStep, FooterButtonProps> = {
    loading: { loading: true, children: templateTs1('cashAdvanceOptInButton') },
    failed: {
      // Only asks for the account again. Nothing is set here: the step, and with it the button,
      // changes once the account view does.
      onPress: () => void props.account.refetch(),
      analytics: ['CashAdvanceFTUXRetry'],
      children: templateTs1('cashAdvanceRetryButton'),
    },
    'opt in': {
      onPress: props.turnOn,
      analytics: ['CashAdvanceFTUXOptIn'],
      children: templateTs1('cashAdvanceOptInButton'),
    },
    request: {
      onPress: props.openRequest,
      analytics: ['CashAdvanceFTUXRequest'],
      children: templateTs1('cashAdvanceStartButton'),
    },
    'pay back': {
      onPress: props.openActivity,
      analytics: ['CashAdvanceFTUXActivity'],
      children: templateTs1('cashAdvanceSeeOwedButton'),
    },
    unavailable: { disabled: true, children: templateTs1('cashAdvanceOptInButton') },
  };
  return <PrimaryButton {...button[props.step]} testID={TEST_ID} />;
}
