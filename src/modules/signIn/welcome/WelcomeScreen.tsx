import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from 'vantu-ui/atoms/Box';
import { TamloLogo } from 'vantu-ui/atoms/TamloLogo';
import { Text } from 'vantu-ui/atoms/Text';
import { markFirstUsableScreen } from '@/core/navigation/firstScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PillButton } from '../components/PillButton';
import '../strings';

export function WelcomeScreen() {
  const { top, bottom } = useSafeAreaInsets();
  const { navigate } = useNavigation();
  useEffect(markFirstUsableScreen, []);

  return (
    <Box
      flex={1}
      justifyContent="space-between"
      paddingHorizontal="xl"
      style={{ paddingTop: top + 64, paddingBottom: bottom + 24 }}
    >
      <TamloLogo color="contentPrimary" height={36} />
      <Box gap="huge">
        <Box gap="s">
          <Text variant="title-3x-bold-corvel" accessibilityRole="header">
            {templateTs1('welcomeHeader')}
          </Text>
          <Text variant="body-l-regular" color="contentSecondary">
            {templateTs1('welcomeSubheader')}
          </Text>
        </Box>
        <PillButton
          text={templateTs1('welcomeSignIn')}
          onPress={() => navigate('StartPhonePasswordless', { phoneNumber: '' })}
        />
      </Box>
    </Box>
  );
}
