/*
 * Shows the page about double points and, behind its link on exclusions, a sheet with the terms.
 * The texts come from the app's own strings and the picture is bundled, so the page needs no
 * CampaignScreen and can't end up in its loading or failure states. The sheet is a sibling of the
 * page and is opened through the ref that useSheet gives out. Only its dates depend on the store,
 * and they are left out if the boost isn't there. The button in the footer goes on to the offers
 * instead of back.
 */
import type { Ref } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Header } from 'vantu-ui/molecules/Header';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { type SheetHandle, useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { CashbackValueShowcaseIcon } from '@/components/transactions/TransactionIcon';
import { toDateFormat } from '@/core/dates/formatDate';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectUserGlobalBoost } from '@/domain/points/pointsApi';
import { CampaignInterstitial } from './CampaignScreen';
import './strings';

/**
 * The bundler resolves require at build time, so the path has to stay a literal. Its four steps up
 * lead from this folder to the one that holds src; moving this module means changing their number.
 */
const DoublePointsIcon = require('../../../../assets/images/points/doublePoints.webp');

const TEST_ID = 'double-points-interstitial';

/** For a while, all purchases earn more points. */
export function DoublePointsInterstitial() {
  // The ref and openSheet belong together: the ref must reach the ActionSheet below, or the link
  // on exclusions has nothing to open.
  const { actionSheetRef, openSheet } = useSheet();
  // Despite its label, the footer button takes this route, so pressing it opens the offers, with
  // isModal set to false.
  const openOffers = useOpenRoute('Rewards', {
    screen: 'RewardsOffersScreen',
    params: { isModal: false },
  });
  return (
    <>
      <CampaignInterstitial
        icon="GenericThunderBolt"
        illustration={
          <Box alignItems="center">
            <ThemedImage
              source={DoublePointsIcon}
              width={250}
              height={250}
              testID={`${TEST_ID}-image`}
            />
          </Box>
        }
        title={templateTs1('pointsPowerUpSheetTitle')}
        subtitle={templateTs1('pointsPowerUpSheetBody1')}
        footer={
          <PrimaryButton
            onPress={openOffers}
            analytics={['DoublePointsInterstitial']}
            testID={TEST_ID}
          >
            {templateTs1('done')}
          </PrimaryButton>
        }
        testID={TEST_ID}
      >
        <PressableContainer alignSelf="center" hitSlop={12} onPress={openSheet}>
          <Text variant="title-m-regular" textAlign="center" textDecorationLine="underline">
            {templateTs1('exclusionsApply')}
          </Text>
        </PressableContainer>
      </CampaignInterstitial>
      <PointsSurgeSheet actionSheetRef={actionSheetRef} />
    </>
  );
}

/** What counts, and for how long. */
function PointsSurgeSheet({ actionSheetRef }: { actionSheetRef: Ref<SheetHandle> }) {
  // The fallback object keeps the destructuring from throwing when the store has no boost. Both
  // times are then undefined, and the subheader needs the two of them: with a start but no end it
  // is left out rather than half filled.
  const { start_time_utc: start, end_time_utc: end } = useAppSelector(selectUserGlobalBoost) ?? {};
  // The small print is a single sentence put together from three strings: the text before the
  // link, the link itself and the full stop. Whoever changes the wording of one has to read it
  // with the others.
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      hasHeader
      headerText={templateTs1('pointsPowerUpSheetHeader')}
      accessibilityLabel={templateTs1('pointsPowerUpSheetHeader')}
      snapPoints={['60%']}
      analytics={['PointsSurgeDetailsSheet']}
      testID="points-surge-details-sheet"
    >
      <ActionSheetScrollLayout testID="points-surge-details">
        <Header
          border
          eyebrow={templateTs1('tamloRewards')}
          title={templateTs1('pointsPowerUpSheetTitle')}
          titleVariant="corvel"
          subheader={
            start && end
              ? templateTs1('rewardsPowerUpOfferExpires', {
                  start: toDateFormat(start, 'st_month_sn_day'),
                  end: toDateFormat(end, 'st_month_sn_day'),
                })
              : undefined
          }
          rightNode={<CashbackValueShowcaseIcon />}
          testID="points-surge-details-header"
        />
        <Text variant="title-s-regular" marginVertical="m">
          {templateTs1('pointsPowerUpSheetBody1')}
        </Text>
        <Text variant="title-xs-regular" color="contentTertiary">
          {templateTs1('pointsPowerUpSheetBody2')}
          <InlineLink
            product="Points"
            accessibilityRole="link"
            onPress={() => openUrlInBrowser(config.VANTU_DEBIT_REWARDS_TERMS)}
            testID="points-surge-details-terms"
          >
            {templateTs1('tamloRewardsTerms')}
          </InlineLink>
          {templateTs1('dot')}
        </Text>
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}
