import { StyleSheet } from 'react-native';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { GradientBox } from 'vantu-ui/molecules/GradientBox';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { LazyLoader } from './LazyLoader';

const profileLazyLoaderStyles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, zIndex: 1 },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: '30%' },
});

/** Covers the profile in a partner's page until its first data is there. */
export function ProfileLazyLoader() {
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
