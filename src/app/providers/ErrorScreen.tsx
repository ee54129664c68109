import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import { VantuUIProvider } from 'vantu-ui/provider/VantuUIProvider';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isWeb } from '@/platform/os';
import { SafeArea } from './SafeArea';

/** Stands above the app's own theme and safe area, so it brings both. */
export const ErrorScreen = () => (
  <VantuUIProvider config={{ analytics: '__UNSAFE-inherit' }}>
    <SafeArea>
      <Box flex={1} backgroundColor="backgroundPrimary">
        <Spacer vertical="huge" />
        <Spacer vertical="l" />
        <Spacer vertical="l" />
        <Confirmation
          headerHeight={HEADER_HEIGHT}
          icon="AccountSupport"
          title={templateTs1('errorScreenHeader')}
          subtitle={templateTs1(isWeb() ? 'errorScreenSubheaderWeb' : 'errorScreenSubheaderMobile')}
          testID="error-screen"
        />
      </Box>
    </SafeArea>
  </VantuUIProvider>
);
