/*
 * Shows a power-up campaign and lets the customer turn it on. CampaignScreen supplies the tile
 * that the route's id asks for, or a suitable running one if there is no id. PowerUp then draws
 * the page, with a button to activate it or, once it is on, ways back and on to the offers. Facts
 * adds the raised percentage and the end date, joining the tile's multiplier with the base amount
 * from the promo in the store.
 */
import type { RouteProp } from '@react-navigation/native';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { PrimaryButton, TertiaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { FactCell } from '@/components/FactCell';
import { toDateFormat } from '@/core/dates/formatDate';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { BOOLEAN_ASYNC_STORAGE_TRUE, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PowerUpTile } from '@/domain/points/endpoints';
import { isInvitation, selectUserCampaignsGrovanePromo } from '@/domain/points/pointsApi';
import { powerUpCelebrationKey } from '@/domain/points/pointsButtonMarkers';
import { hasEnded } from '@/domain/points/welcomeBonusEarned';
import { boostedPercentText } from '@/domain/rewards/upsidePrices';
import type { PointsRoutes } from '../routes';
import { CampaignInterstitial, CampaignScreen, DoneButton } from './CampaignScreen';
import { useSwitchOnCampaign } from './useSwitchOnCampaign';
import './strings';

const TEST_ID = 'power-up-points-interstitial';

interface PowerUpPointsInterstitialProps {
  route: RouteProp<PointsRoutes, 'PowerUpPointsInterstitial'>;
}

/** Raises for a while what Grovane gives back, once the customer says so. */
export function PowerUpPointsInterstitial({ route }: PowerUpPointsInterstitialProps) {
  // An id picks exactly that tile, whatever its tag; without one, the first tile that is neither a
  // starter bonus nor an invitation is taken. Ended tiles are dropped before either. With A ended,
  // B a starter bonus and C an ordinary one, no id gives C, B's id gives B, and A's id gives the
  // page for offers that are over.
  const { id } = route.params;
  return (
    <CampaignScreen
      find={({ power_up_tiles }) =>
        power_up_tiles
          ?.filter((tile) => !hasEnded(tile))
          .find((tile) =>
            // Not all who lead here know which one runs.
            id ? tile.campaign_id === id : tile.tag !== 'STARTER_BONUS' && !isInvitation(tile),
          )
      }
    >
      {(campaign) => <PowerUp campaign={campaign} />}
    </CampaignScreen>
  );
}

function PowerUp({ campaign }: { campaign: PowerUpTile }) {
  // The footer follows is_active from the campaign data. Nothing here flips it after a press, so
  // the buttons change only when new data arrive.
  const { campaign_id, is_active: isOn, tile, details, cta_text } = campaign;
  const userId = useAppSelector(selectUserId);
  // The marker's key is made from the user id, and the write isn't waited for, so storage never
  // holds up the page.
  const { switchOn, isSwitching } = useSwitchOnCampaign(campaign_id, () => {
    // The points in the header celebrate it the next time they show.
    void setItemInAsyncStorage(powerUpCelebrationKey(userId), BOOLEAN_ASYNC_STORAGE_TRUE);
  });
  const openOffers = useOpenRoute('Rewards', { screen: 'RewardsOffersScreen' });
  return (
    <CampaignInterstitial
      icon="GenericThunderBolt"
      eyebrow={templateTs1('pointsPowerUpEyebrow')}
      title={details?.title ?? tile?.title}
      subtitle={details?.subtitle ?? tile?.subtitle}
      details={details}
      footer={
        isOn ? (
          <>
            <DoneButton testID={TEST_ID} />
            <TertiaryButton onPress={openOffers} analytics={['PowerUpOffers']} testID={TEST_ID}>
              {templateTs1('seeDebitRewards')}
            </TertiaryButton>
          </>
        ) : (
          <PrimaryButton
            loading={isSwitching}
            onPress={switchOn}
            analytics={['PowerUpActivate', { campaign_id }]}
            testID={TEST_ID}
          >
            {cta_text ?? templateTs1('campaignSwitchOn')}
          </PrimaryButton>
        )
      }
      testID={TEST_ID}
    >
      <Facts campaign={campaign} />
    </CampaignInterstitial>
  );
}

/** What the customer gets from it, and until when. */
function Facts({ campaign: { multiplier, end_time_utc } }: { campaign: PowerUpTile }) {
  const promo = useAppSelector(selectUserCampaignsGrovanePromo);
  const percent = promo?.payout_details?.amount;
  // Leaves out the card if it would be empty. The cash back row needs both percent and multiplier,
  // and a zero in either counts as missing; the end row needs only its date. With an amount of 2,
  // the small text reads "instead of 2%" if is_plus_active is set, and otherwise names the plan
  // that is needed. The amount shown large comes from boostedPercentText.
  if (!end_time_utc && !(percent && multiplier)) return null;
  return (
    <Card variant="flat" marginHorizontal="m" marginTop="m" testID={`${TEST_ID}-facts`}>
      {percent && multiplier ? (
        <FactCell
          label={templateTs1('powerUpCashBack')}
          value={templateTs1('powerUpPercent', {
            percent: boostedPercentText(percent, { active: true, multiplier }),
          })}
          detail={templateTs1(promo.is_plus_active ? 'powerUpInstead' : 'powerUpNeedsPlus', {
            percent,
          })}
          isLast={!end_time_utc}
          testID={`${TEST_ID}-cash-back`}
        />
      ) : null}
      {end_time_utc ? (
        <FactCell
          label={templateTs1('campaignEnds')}
          value={toDateFormat(end_time_utc, 'lt_month_sn_day')}
          isLast
          testID={`${TEST_ID}-end`}
        />
      ) : null}
    </Card>
  );
}
