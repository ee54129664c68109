import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { TestAccountCreation } from '../testAccount/TestAccountCreation';

export const GalleryTestAccounts = () => (
  <Box gap="xl">
    {useSessionManager().isSessionActive ? (
      <Text>You are signed in. Open the app without the gallery to go on.</Text>
    ) : null}
    <TestAccountCreation />
  </Box>
);
