import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { VantuUIProvider } from 'vantu-ui/provider/VantuUIProvider';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isWeb } from '@/platform/os/isWeb';
import { SafeArea } from './SafeArea';

/** Stands above the app's own theme and safe area, so it brings both. */
export function ErrorScreen() {
  const subtitleKey = isWeb() ? 'errorScreenSubheaderWeb' : 'errorScreenSubheaderMobile';
  return (
    <VantuUIProvider config={{ analytics: '__UNSAFE-inherit' }}>
      <SafeArea>
        <Box flex={1} alignItems="center" backgroundColor="backgroundPrimary" padding="xl">
          <Spacer vertical="huge" />
          <Spacer vertical="l" />
          <Spacer vertical="l" />
          <Box alignItems="center" gap="s" paddingTop="huge" testID="error-screen">
            <VANTUIcon name="AccountSupport" size="huge" color="productBrandPrimary" />
            <Text variant="title-xl-bold" accessibilityRole="header" textAlign="center">
              {templateTs1('errorScreenHeader')}
            </Text>
            <Text variant="body-m-regular" color="contentSecondary" textAlign="center">
              {templateTs1(subtitleKey)}
            </Text>
          </Box>
        </Box>
      </SafeArea>
    </VantuUIProvider>
  );
}
