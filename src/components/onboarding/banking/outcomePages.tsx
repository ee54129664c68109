import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import type { IconName } from 'vantu-ui/icons/icons';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { IconCircle } from 'vantu-ui/molecules/IconCircle';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { Layout } from 'vantu-ui/templates/Layout';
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
const COLORS = { iconColor, circleColor, circleBorderColor, buttonPrimaryColor };

interface OutcomeProps {
  /** Names the button's event. */
  analyticsKey?: string;
  onDone: () => void;
  testID: string;
}

/** The sentence that leads a denied applicant to help. */
export const DeniedSubtitle = ({ testID }: { testID: string }) => (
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

export const BankingDeniedPage = ({ analyticsKey = '', onDone, testID }: OutcomeProps) => (
  <Layout
    backgroundColor="backgroundSecondary"
    footer={
      <Button
        color="productCash"
        analytics={[analyticsKey]}
        onPress={onDone}
        testID={`${testID}-done-button`}
      >
        {templateTs1('done')}
      </Button>
    }
    testID={`${testID}-screen`}
  >
    <Box flex={1} justifyContent="flex-end" paddingBottom="jumbo">
      <Box marginBottom="xl">
        <CircleWell
          size="huge"
          color="accentAExtraDark"
          border={{ borderColor: 'accentADark' }}
          borderWidth={1}
          testID={`${testID}-circle-well`}
        >
          <VANTUIcon
            name="AccountSupport"
            color="accentA"
            size="xxl"
            testID={`${testID}-profile-icon`}
          />
        </CircleWell>
      </Box>
      <Text
        accessibilityRole="header"
        variant="title-l-bold-corvel"
        color="contentPrimary"
        marginBottom="s"
        testID={`${testID}-title`}
      >
        {templateTs1('onboardBankingDeniedTitle')}
      </Text>
      <Text variant="body-s-regular" color="contentTertiary" testID={`${testID}-subtitle`}>
        <DeniedSubtitle testID={testID} />
      </Text>
    </Box>
  </Layout>
);

interface ErrorPageProps extends OutcomeProps {
  /** Of the page itself, where it differs from that of its heading. */
  pageTestID?: string;
}

/** The application is with the bank, whose answer the app couldn't wait for. */
export const BankingErrorPage = ({ analyticsKey = '', onDone, ...ids }: ErrorPageProps) => (
  <Layout
    backgroundColor="backgroundSecondary"
    footer={
      <Button
        color="productCash"
        analytics={[analyticsKey]}
        onPress={onDone}
        testID={`${ids.testID}-done-button`}
      >
        {templateTs1('done')}
      </Button>
    }
    testID={ids.pageTestID ?? ids.testID}
  >
    <Box flex={1} alignItems="center" justifyContent="center" marginHorizontal="xxl">
      <IconCircle name="AccountSupport" product="Cash" testID={`${ids.testID}-confirmation-icon`} />
      <Box marginVertical="s">
        <CopyHeader
          alignCenter
          title={templateTs1('onboardBankingApplicationErrorTitle')}
          titleVariant="title-l-bold-corvel"
          testID={ids.testID}
        />
      </Box>
    </Box>
  </Layout>
);

interface ManualReviewPageProps extends OutcomeProps {
  iconName?: IconName;
}

/** Somebody at the bank looks at the application. */
export const BankingManualReviewPage = ({ onDone, ...page }: ManualReviewPageProps) => (
  <LowContentInterstitialTemplate
    {...COLORS}
    iconName={page.iconName}
    title={templateTs1(
      isWeb() ? 'onboardBankingManualReviewTitleWeb' : 'onboardBankingManualReviewTitle',
    )}
    subtitle={templateTs1('onboardBankingManualReviewSubtitle')}
    primaryButtonLabel={templateTs1('done')}
    onContinue={onDone}
    testID={page.testID}
  />
);

interface IdentityInterstitialProps {
  analyticsKey?: string;
  /** The offer, above the page. */
  header?: ReactNode;
  iconName?: IconName;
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
    onContinue={props.onContinue}
    testID={props.testID}
  />
);
