import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { CONFETTI_ASSET } from 'vantu-ui/molecules/confetti/confettiAssets';
import { VectorAnimationView } from 'vantu-ui/molecules/VectorAnimationView';
import { useGlide } from 'vantu-ui/motion/useGlide';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { Popover } from '@/core/popovers/popovers';
import {
  BOOLEAN_ASYNC_STORAGE_FALSE,
  BOOLEAN_ASYNC_STORAGE_TRUE,
  setItemInAsyncStorage,
} from '@/core/storage/asyncStorage';
import {
  useGetFromAsyncStorageQuery,
  useSeenMarker,
} from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { usePointsSummary, useUserCampaigns } from '@/domain/points/pointsApi';
import { pointsIntroductionKey, powerUpCelebrationKey } from '@/domain/points/pointsButtonMarkers';
import { getPointsPillValue } from '@/domain/points/pointsTexts';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';
import { PointsPill } from './PointsPill';
import './strings';

/** The customer's points in a header. It leads to them, and newcomers to what they are good for. */
export function PointsButton({ marginRight }: Pick<BoxProps, 'marginRight'>) {
  const userId = useAppSelector(selectUserId);
  const canViewPoints = useCanUserViewPoints();
  const { data: summary, refetch } = usePointsSummary();
  useAppStateChange({ onForeground: () => summary && void refetch() });
  const { data: campaigns } = useUserCampaigns();
  const introduction = useSeenMarker(pointsIntroductionKey(userId));
  const celebration = useGetFromAsyncStorageQuery(powerUpCelebrationKey(userId));
  const { navigate } = useNavigation();
  const isEnlarged = useIsEnlarged();
  // In an outage home tells of it, and a pill without points would say nothing.
  if (!canViewPoints || !summary) return null;

  const points = getPointsPillValue(summary.available_balance);
  const isBoosted = campaigns?.power_up_tiles?.some(({ is_active }) => is_active) === true;
  const isCelebrated = isBoosted && celebration.data === BOOLEAN_ASYNC_STORAGE_TRUE;
  const isNew =
    !introduction.isLoading &&
    introduction.isFirstTime &&
    campaigns?.rewards_interstitial?.[0] !== undefined;
  const open = () => {
    if (isNew) void introduction.markAsSeen();
    navigate('Points', {
      screen: 'PointsScreen',
      params: isNew ? { showFTUXInterstitial: true } : undefined,
    });
  };
  return (
    <Box marginRight={marginRight}>
      <PointsButtonConfetti
        isVisible={isCelebrated}
        onEnd={() =>
          void setItemInAsyncStorage(powerUpCelebrationKey(userId), BOOLEAN_ASYNC_STORAGE_FALSE)
        }
      />
      <Popover
        popoverId="points-pill"
        header={templateTs1('pointsPillPopover')}
        contentAlignment="center"
        testID="points-pill-popover"
      >
        <PointsPill
          // The page's title needs the room of the second word, which the icon stands for.
          text={isEnlarged ? points.replace(/ .*/, '') : points}
          accessibilityLabel={points}
          leftNode={<AnimatedIcon isBoosted={isBoosted} showAnimation={isCelebrated} />}
          variant={isBoosted ? 'activeBoost' : 'standard'}
          onPress={open}
          analytics={['PointsButton']}
          testID="points-button"
        />
      </Popover>
    </Box>
  );
}

interface AnimatedIconProps {
  isBoosted: boolean;
  showAnimation: boolean;
}

function AnimatedIcon({ isBoosted, showAnimation }: AnimatedIconProps) {
  const icon = (
    <VANTUIcon
      name="GenericRewardsBadgeWithoutPadding"
      size="s"
      color={isBoosted ? 'accentGDark' : 'accentG'}
    />
  );
  return showAnimation ? <RollingIn>{icon}</RollingIn> : icon;
}

/** From the lower left, with a turn. */
function RollingIn({ children }: { children: ReactNode }) {
  const progress = useGlide(1, { durationMs: ONE_SEC_IN_MS, from: 0 });
  const from = (start: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, 0] });
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['-360deg', '0deg'] });
  return (
    <Animated.View
      style={{
        opacity: progress,
        transform: [{ translateX: from(-12) }, { translateY: from(12) }, { rotate }],
      }}
      testID="animated-points-button"
    >
      {children}
    </Animated.View>
  );
}

const FADE = { opacity: 0, durationMs: 200 };

interface PointsButtonConfettiProps {
  isVisible: boolean;
  onEnd: () => void;
}

/** Celebrates a power-up behind the button, once. */
function PointsButtonConfetti({ isVisible, onEnd }: PointsButtonConfettiProps) {
  if (!isVisible) return null;
  return (
    <AnimatedBox
      entering={FADE}
      exiting={FADE}
      alignItems="center"
      justifyContent="center"
      backgroundColor="translucentBackdrop"
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, { zIndex: -1 }]}
      testID="animated-power-up-celebration"
    >
      <VectorAnimationView
        source={CONFETTI_ASSET.green}
        autoPlay
        loop={false}
        onAnimationFinish={onEnd}
        style={{ width: 120, height: 120 }}
      />
    </AnimatedBox>
  );
}
