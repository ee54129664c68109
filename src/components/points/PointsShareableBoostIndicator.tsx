import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { VectorAnimationView } from 'vantu-ui/molecules/VectorAnimationView';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useAssetUrl } from '@/components/useAssetUrl';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BoostCampaign } from '@/domain/points/endpoints';
import { useUserCampaigns } from '@/domain/points/pointsApi';
import './strings';

const TEST_ID = 'points-shareable-boost-indicator-container';
const FADE = { opacity: 0, durationMs: 200 };

const COLORS: Record<string, ColorKey> = { RESTAURANTS: 'orange', BILL_PAY: 'accentA' };

/** The colour of the kind of payment that earns more. */
export const boostColorOf = ({ category = '' }: BoostCampaign): ColorKey =>
  COLORS[category] ?? 'green';

/** The campaign's animation: another one once the customer has acted on it. */
export function useBoostBadge(campaign?: BoostCampaign): string | undefined {
  const badge = campaign?.is_active ? campaign.post_action_badge : campaign?.initial_badge;
  return useAssetUrl(badge?.asset_id ?? '');
}

/** Reminds of a boost beside the customer's points, and leads to it. */
export function PointsShareableBoostIndicator() {
  const campaign = useUserCampaigns().data?.balance_interstitial?.[0];
  const badge = useBoostBadge(campaign);
  const open = useOpenRoute('Points', {
    screen: 'ShareableBoostInterstitial',
    params: { isModal: true },
  });
  if (!campaign) return null;
  return (
    <AnimatedBox entering={FADE} exiting={FADE} marginRight="xs" testID="animated-success-modal">
      <PressableContainer
        hitSlop={8}
        accessibilityLabel={campaign.details?.title ?? templateTs1('pointsBoostButton')}
        onPress={open}
        analytics={['PointsShareableBoosIndicator']}
        testID={`${TEST_ID}-press-container`}
      >
        <Box
          width={28}
          height={28}
          alignItems="center"
          justifyContent="center"
          borderRadius={30}
          borderWidth={1}
          borderColor={boostColorOf(campaign)}
          overflow="hidden"
          testID={`${TEST_ID}-box`}
        >
          {badge ? (
            <VectorAnimationView
              key={badge}
              source={{ uri: badge }}
              autoPlay
              loop={false}
              style={{ width: 26, height: 26 }}
            />
          ) : null}
        </Box>
      </PressableContainer>
    </AnimatedBox>
  );
}
