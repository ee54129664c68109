/*
 * Holds the full-page messages an application for a checking account can lead to, all built on one
 * interstitial template with shared colors. The pages keep no state and don't navigate themselves:
 * the flow that shows them passes in the callback, the test id and, where wanted, an analytics
 * key. The denied, error and manual review pages close with a "done" button, while the identity
 * page leads on to the next question.
 */
import type { ReactNode } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import type { IconName } from 'vantu-ui/icons/icons';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isWeb } from '@/platform/os';
import { productTemplateColors } from '../productTemplateColors';
import './strings';

/* How the application for a checking account goes on or ends. Each flow has its own way out. */

const { iconColor, circleColor, circleBorderColor, buttonPrimaryColor } = productTemplateColors(
  PRODUCT_TYPES.VANTU_BANKING,
);
/**
 * Worked out once, when the module loads. Only these four colors are picked, so spreading them
 * passes nothing else to the template, and as they are spread first, a page's own props would win
 * over them.
 */
const COLORS = { iconColor, circleColor, circleBorderColor, buttonPrimaryColor };

interface OutcomeProps {
  /** Names the button's event. */
  analyticsKey?: string;
  /**
   * Runs when the button is pressed. The page stays open until the flow moves on from here.
   */
  onDone: () => void;
  testID: string;
}

/** The sentence that leads a denied applicant to help. */
const DeniedSubtitle = ({ testID }: { testID: string }) => (
  <>
    {templateTs1('onboardBankingDeniedSubtitleOne')}
    {templateTs1('space')}
    <InlineLink
      underline={false}
      accessibilityRole="link"
      onPress={() => openUrlInBrowser(config.HELP_CENTER_APPLICATION_DENIED_URL)}
      testID={`${testID}-help-center-link`}
    >
      {templateTs1('helpCenter')}
    </InlineLink>
    {templateTs1('space')}
    {templateTs1('onboardBankingDeniedSubtitleTwo')}
  </>
);

/**
 * The subtitle is an element and not a string because it has a link inside the sentence. The
 * link's test id is built from the page's: 'denied' gives 'denied-help-center-link'.
 */
export const BankingDeniedPage = ({ analyticsKey, onDone, testID }: OutcomeProps) => (
  <LowContentInterstitialTemplate
    {...COLORS}
    iconName="AccountSupport"
    title={templateTs1('onboardBankingDeniedTitle')}
    subtitle={<DeniedSubtitle testID={testID} />}
    primaryButtonLabel={templateTs1('done')}
    primaryAnalyticsKey={analyticsKey}
    onContinue={onDone}
    testID={testID}
  />
);

/** The application is with the bank, whose answer the app couldn't wait for. */
export const BankingErrorPage = ({ analyticsKey, onDone, testID }: OutcomeProps) => (
  <LowContentInterstitialTemplate
    {...COLORS}
    iconName="AccountSupport"
    title={templateTs1('onboardBankingApplicationErrorTitle')}
    primaryButtonLabel={templateTs1('done')}
    primaryAnalyticsKey={analyticsKey}
    onContinue={onDone}
    testID={testID}
  />
);

/**
 * The denied and error pages have a fixed icon; here the flow may choose one, and without a choice
 * the template gets undefined.
 */
interface ManualReviewPageProps extends OutcomeProps {
  iconName?: IconName;
}

/** Somebody at the bank looks at the application. */
export const BankingManualReviewPage = ({ onDone, iconName, testID }: ManualReviewPageProps) => (
  <LowContentInterstitialTemplate
    {...COLORS}
    iconName={iconName}
    title={templateTs1(
      isWeb() ? 'onboardBankingManualReviewTitleWeb' : 'onboardBankingManualReviewTitle',
    )}
    subtitle={templateTs1('onboardBankingManualReviewSubtitle')}
    primaryButtonLabel={templateTs1('done')}
    onContinue={onDone}
    testID={testID}
  />
);

/**
 * Kept apart from the outcome props because this page is passed on the way and ends nothing: it
 * has `onContinue` in place of `onDone`, and can show an offer and a busy button.
 */
interface IdentityInterstitialProps {
  analyticsKey?: string;
  /** The offer, above the page. */
  header?: ReactNode;
  iconName?: IconName;
  /**
   * Goes straight to the template's `loading`. The page doesn't track what `onContinue` starts, so
   * the flow has to set this while it works and clear it again if the work fails.
   */
  isBusy?: boolean;
  onContinue: () => void;
  testID: string;
}

/** Says why the next page asks for a tax id. */
export const BankingIdentityInterstitial = (props: IdentityInterstitialProps) => (
  <LowContentInterstitialTemplate
    {...COLORS}
    header={props.header}
    iconName={props.iconName}
    title={templateTs1('onboardBankingIdentityInterstitialTitle')}
    subtitle={templateTs1('onboardBankingIdentityInterstitialSubtitle')}
    primaryAnalyticsKey={props.analyticsKey}
    loading={props.isBusy}
    onContinue={props.onContinue}
    testID={props.testID}
  />
);
