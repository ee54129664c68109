/*
 * Shows the customer's boost, taken from the front of balance_interstitial, so an empty or missing
 * list leads to the page for offers that are over. An inactive boost has a button to turn it on.
 * An active one has a button to leave and, if the campaign brings a message, one to share it.
 * Sharing goes through useShare, which reports copying and failures in a toast.
 */
import { Box } from 'vantu-ui/atoms/Box';
import type { IconName } from 'vantu-ui/icons/icons';
import { VectorAnimationView } from 'vantu-ui/molecules/VectorAnimationView';
import { PrimaryButton, SecondaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { boostColorOf, useBoostBadge } from '@/components/points/PointsShareableBoostIndicator';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BoostCampaign } from '@/domain/points/endpoints';
import { shareText } from '@/platform/share/shareText';
import { CampaignInterstitial, CampaignScreen, DoneButton } from './CampaignScreen';
import { useSwitchOnCampaign } from './useSwitchOnCampaign';
import './strings';

const TEST_ID = 'shareable-boost-interstitial';
/**
 * Width and height of the badge. Half of it, 100, is the corner radius, which makes the box a
 * circle, and overflow="hidden" cuts the animation to that shape.
 */
const BADGE_SIZE = 200;

const logger = baseLogger.extend('Sharable boost');

/**
 * Used only if there is neither a badge nor a picture in details. A category that isn't listed, or
 * none at all, gets the thunderbolt, so a new one works before it has an icon here.
 */
const ICONS: Record<string, IconName> = {
  RESTAURANTS: 'TransactionFood',
  VANTU_TO_VANTU: 'CashControlVantuToVantu',
  BILL_PAY: 'CashControlBillPay',
};

/** More points for one kind of payment: to be switched on, and to tell friends of. */
export const ShareableBoostInterstitial = () => (
  <CampaignScreen find={({ balance_interstitial }) => balance_interstitial?.[0]}>
    {(campaign) => <ShareableBoost campaign={campaign} />}
  </CampaignScreen>
);

function ShareableBoost({ campaign }: { campaign: BoostCampaign }) {
  const { campaign_id, is_active: isOn, category = '', details, share_message } = campaign;
  // Unlike the power-up page, this one passes no callback, so no celebration marker is stored from
  // here.
  const { switchOn, isSwitching } = useSwitchOnCampaign(campaign_id);
  const badge = useBoostBadge(campaign);
  const share = useShare();
  return (
    <CampaignInterstitial
      icon={ICONS[category] ?? 'GenericThunderBolt'}
      illustration={
        badge ? (
          <Box
            width={BADGE_SIZE}
            height={BADGE_SIZE}
            alignSelf="center"
            borderRadius={BADGE_SIZE / 2}
            borderWidth={5}
            borderColor={boostColorOf(campaign)}
            overflow="hidden"
          >
            <VectorAnimationView
              // Another badge begins anew.
              key={badge}
              source={{ uri: badge }}
              autoPlay
              loop={false}
              resizeMode="cover"
              style={{ width: '100%', height: '100%' }}
            />
          </Box>
        ) : undefined
      }
      eyebrow={templateTs1('shareableBoostEyebrow')}
      title={details?.title ?? templateTs1('shareableBoostTitle')}
      details={details}
      footer={
        isOn ? (
          <>
            <DoneButton testID={TEST_ID} />
            {share_message ? (
              <SecondaryButton
                onPress={() => share(share_message)}
                analytics={['ShareableBoostShare', { campaign_id }]}
                testID={TEST_ID}
              >
                {templateTs1('shareableBoostShare')}
              </SecondaryButton>
            ) : null}
          </>
        ) : (
          <PrimaryButton
            loading={isSwitching}
            onPress={switchOn}
            analytics={['ShareableBoostActivate', { campaign_id }]}
            testID={TEST_ID}
          >
            {campaign.cta_text ?? templateTs1('campaignSwitchOn')}
          </PrimaryButton>
        )
      }
      testID={TEST_ID}
    />
  );
}

/**
 * Returns a function that passes each share to runAlone, so that repeated presses go through one
 * gate.
 */
function useShare() {
  const { show } = useToast();
  const runAlone = useOneAtATime();
  return (message: string) =>
    runAlone(async () => {
      try {
        const { isCopied } = await shareText(message);
        // A toast appears only if the text was copied, since the customer couldn't tell otherwise.
        // When isCopied is false, nothing more is shown.
        if (isCopied) show({ header: templateTs1('shareableBoostCopied'), product: 'Points' });
      } catch (error) {
        // The error ends here, logged and told to the customer. It isn't thrown again, because the
        // button's handler does nothing with the outcome.
        logger.error('Failed to share the boost', { error });
        const header = templateTs1('shareableBoostShareFailed');
        show({ header, isFailure: true, product: 'Points' });
      }
    });
}
