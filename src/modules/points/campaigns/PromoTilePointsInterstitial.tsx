/*
 * Shows the promo tile whose id came with the route. The tile brings its texts in details, in
 * campaign_content for referrals, or in both, and Promo fills the page from whichever is there.
 * The footer button leads to the linked page, to the invitations or, if there is neither, back. A
 * tile with the right id but without either kind of content counts as not found, so the customer
 * sees that the offer is over.
 */
import type { RouteProp } from '@react-navigation/native';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PromoTileCampaign } from '@/domain/points/endpoints';
import type { PointsRoutes } from '../routes';
import { CampaignInterstitial, CampaignScreen, DoneButton } from './CampaignScreen';
import { useOpenLinkedPage } from './useOpenLinkedPage';
import './strings';

const TEST_ID = 'promo-tile-points-interstitial';

interface PromoTilePointsInterstitialProps {
  route: RouteProp<PointsRoutes, 'PromoTilePointsInterstitial'>;
}

/** A campaign that the customer was sent a link to. */
export const PromoTilePointsInterstitial = ({ route }: PromoTilePointsInterstitialProps) => (
  <CampaignScreen
    find={({ promo_tiles }) =>
      promo_tiles?.find(
        ({ campaign_id, details, campaign_content }) =>
          campaign_id === route.params.id && (details || campaign_content),
      )
    }
  >
    {(campaign) => <Promo campaign={campaign} />}
  </CampaignScreen>
);

function Promo({ campaign }: { campaign: PromoTileCampaign }) {
  const { campaign_id: campaignId, campaign_content: referral, details, cta_text } = campaign;
  const openLinkedPage = useOpenLinkedPage(campaign);
  const openInvitations = useOpenRoute('ReferAFriend', {
    screen: 'BankingReferAFriendScreen',
    params: { campaignId },
  });
  // A linked page goes first, even for a referral. Without one, a referral opens the invitations
  // with its campaignId, and anything else leaves this undefined, which brings up DoneButton. The
  // label is chosen apart from that: cta_text if there is one, else by whether there is a
  // referral.
  const open = openLinkedPage ?? (referral && openInvitations);
  return (
    <CampaignInterstitial
      icon="GoalsGift"
      title={details?.title ?? referral?.header}
      details={details}
      footer={
        open ? (
          <PrimaryButton
            onPress={open}
            analytics={['PromoTileInterstitialButton', { campaign_id: campaignId }]}
            testID={TEST_ID}
          >
            {cta_text ?? templateTs1(referral ? 'promoInviteFriends' : 'promoGetStarted')}
          </PrimaryButton>
        ) : (
          <DoneButton testID={TEST_ID} />
        )
      }
      testID={TEST_ID}
    >
      {referral ? (
        <BulletPlatter
          items={referral.steps.map(({ title, text }, index) => ({
            id: title,
            title,
            subtitle: text,
            testID: `${TEST_ID}-step-${index + 1}`,
          }))}
          testID={`${TEST_ID}-steps`}
        />
      ) : null}
    </CampaignInterstitial>
  );
}
