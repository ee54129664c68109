import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { GradientBox } from 'vantu-ui/molecules/GradientBox';
import { useGlide } from 'vantu-ui/motion/useGlide';
import { useReducedMotion } from 'vantu-ui/motion/useReducedMotion';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { fetchAhead } from 'vantu-ui/utils/fetchAhead';
import { renderL1Header } from '@/core/header/renderL1Header';
import { createStack } from '@/core/navigation/createStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import { isWeb } from '@/platform/os';
import { PointsHeaderActions } from '@/tabs/wallet/header/PointsHeaderActions';
import type { ProfileTabRoutes } from '../routes';
import { ProfileScreen } from './ProfileScreen';
import './strings';

/** Dark on light, unlike all other headers. */
const LIGHT_HEADER = { backgroundColor: 'azureLight', titleColor: 'black' } as const;

const Stack = createStack<ProfileTabRoutes>();

/** The profile's tab. What it leads to opens over the tabs. */
export function ProfileStack() {
  const [isLoaderShown, setIsLoaderShown] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsLoaderShown(false), HALF_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, []);
  // Almost everything here leads there.
  useEffect(() => void fetchAhead(() => import('../ProfileAccountStack')).catch(() => {}), []);
  return (
    <>
      {isLoaderShown && isWeb() ? <ProfileLazyLoader /> : null}
      <Stack.Navigator
        initialRouteName="ProfileLanding"
        screenOptions={{
          header: ({ options }) => renderL1Header({ options, ...(isWeb() && LIGHT_HEADER) }),
          headerShadowVisible: false,
          headerTitle: '',
          title: templateTs1('profileTitle'),
          headerRight: PointsHeaderActions,
        }}
      >
        <Stack.Screen name="ProfileLanding" component={ProfileScreen} />
      </Stack.Navigator>
    </>
  );
}

const profileLazyLoaderStyles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, zIndex: 1 },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: '30%' },
});

/** Covers the profile in a partner's page until its first data is there. */
function ProfileLazyLoader() {
  const { colors } = useDesignTheme();
  return (
    <AnimatedBox disabledEntering style={profileLazyLoaderStyles.area} testID="profile-lazy-loader">
      <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="backgroundPrimary">
        <GradientBox
          colors={[colors.azureLight, colors.translucent]}
          locations={[0, 0.7]}
          style={profileLazyLoaderStyles.band}
        />
        <LazyLoader />
      </Box>
    </AnimatedBox>
  );
}

/** Of a dot, and between two. */
const SIDE = 7;
const FADE_MS = 150;
const STAGGERS_MS = [0, 120, 240];

/** Three dots that take turns to jump. */
function LazyLoader() {
  const opacity = useGlide(1, { durationMs: FADE_MS, from: 0 });
  return (
    <Animated.View style={{ flexDirection: 'row', gap: SIDE, opacity }}>
      {STAGGERS_MS.map((delayMs) => (
        <Dot key={delayMs} delayMs={delayMs} />
      ))}
    </Animated.View>
  );
}

function Dot({ delayMs }: { delayMs: number }) {
  const { colors } = useDesignTheme();
  const translateY = useBounce(delayMs);
  return (
    <Animated.View
      style={{
        width: SIDE,
        height: SIDE,
        borderRadius: SIDE / 2,
        backgroundColor: colors.contentPrimary,
        transform: [{ translateY }],
      }}
    />
  );
}

const HEIGHT = -6;
const HALF_MS = 240;
const REST_MS = 320;

/** An offset that goes up and down again, over and over. */
function useBounce(delayMs: number) {
  const [offset] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return;
    const to = (toValue: number) =>
      Animated.timing(offset, { toValue, duration: HALF_MS, useNativeDriver: false });
    const bounce = Animated.sequence([
      Animated.delay(delayMs),
      Animated.loop(Animated.sequence([to(HEIGHT), to(0), Animated.delay(REST_MS)])),
    ]);
    bounce.start();
    return () => bounce.stop();
  }, [offset, delayMs, isStill]);
  return offset;
}
