import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { BulletText } from 'vantu-ui/molecules/BulletText';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { FooterLink } from '../FooterLink';
import './strings';

/** Says how the suggestions are chosen, and where the prices come from. */
export function AssetSearchFooter() {
  const { actionSheetRef, openSheet } = useSheet();
  return (
    <Box alignItems="center" gap="s" marginHorizontal="gutter" marginBottom="xl">
      <Text variant="title-xs-regular" textAlign="center">
        <FooterLink
          text={templateTs1('investAssetSearchHowInvestmentsAreChosenLink')}
          onPress={openSheet}
          analytics={['InvestAssetSearchHowInvestmentsAreChosenLink']}
        />
      </Text>
      <Text variant="title-xs-regular" color="contentTertiary" textAlign="center">
        <MarketDataSource analytics={['XigniteLink']} />
        {templateTs1('space')}
        <FooterLink
          text={templateTs1('investAssetSearchDisclosuresLink')}
          onPress={() => openUrlInBrowser(config.VANTU_DRIVEWEALTH_RISK_DISCLOSURES)}
          analytics={['InvestAssetSearchDisclosuresLink']}
        />
      </Text>
      <ActionSheet
        actionSheetRef={actionSheetRef}
        snapPoints={['60%']}
        backgroundColor="backgroundPrimary"
        accessibilityLabel={templateTs1('investAssetSearchHowInvestmentsAreChosenLink')}
        analytics={['HowInvestmentChosenSheet']}
        testID="how-investments-are-chosen-sheet"
      >
        <HowInvestmentsAreChosen />
      </ActionSheet>
    </Box>
  );
}

const HowInvestmentsAreChosen = () => (
  <ActionSheetScrollLayout>
    <Text
      variant="title-m-bold-corvel"
      color="contentPrimary"
      accessibilityRole="header"
      marginVertical="m"
    >
      {templateTs1('investAssetSearchHowInvestmentsAreChosenLink')}
    </Text>
    <Text variant="body-s-regular" color="contentSecondary" marginBottom="m">
      {templateTs1('investHowInvestmentsAreChosenLinkDescription1')}
    </Text>
    <BulletText
      textLabel={templateTs1('investHowInvestmentsAreChosenDescription1Label')}
      text={templateTs1('investHowInvestmentsAreChosenDescription1')}
      testId="invest-asset-search-how-investments-are-chosen-link-description-1"
    />
    <BulletText
      textLabel={templateTs1('investHowInvestmentsAreChosenDescription2Label')}
      text={templateTs1('investHowInvestmentsAreChosenDescription2')}
      testId="invest-asset-search-how-investments-are-chosen-link-description-2"
    />
    <Text variant="body-s-regular" color="contentSecondary" marginBottom="m">
      {templateTs1('investHowInvestmentsAreChosenLinkDescription2')}
    </Text>
    <Text variant="body-s-regular" color="contentTertiary" marginBottom="l">
      <MarketDataSource />
    </Text>
  </ActionSheetScrollLayout>
);

/** Names who gives the prices, as their terms ask for. */
const MarketDataSource = ({ analytics }: { analytics?: AnalyticsPair }) => (
  <>
    <FooterLink
      text={templateTs1('investAssetSearchMarketDataLink')}
      onPress={() => openUrlInBrowser(config.INVEST_MARKET_DATA_URL)}
      analytics={analytics}
    />
    {templateTs1('space')}
    {templateTs1('investAssetSearchXigniteLabel')}
  </>
);
