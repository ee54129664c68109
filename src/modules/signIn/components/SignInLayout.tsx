import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

type Props = PropsWithChildren<{ header?: string; subheader?: string }>;

export function SignInLayout({ header, subheader, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const { canGoBack, goBack } = useNavigation();
  return (
    <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
      <Box flex={1} paddingHorizontal="xl" style={{ paddingTop: top, paddingBottom: bottom }}>
        <Box height={56} justifyContent="center" alignItems="flex-start">
          {canGoBack() && (
            <PressableContainer
              accessibilityLabel={templateTs1('signInBack')}
              hitSlop={12}
              onPress={goBack}
            >
              <VANTUIcon name="GenericChevronLeft" size="s" color="contentPrimary" />
            </PressableContainer>
          )}
        </Box>
        <Box gap="xs" paddingTop="l" paddingBottom="huge">
          <Text variant="title-xl-bold" accessibilityRole="header">
            {header}
          </Text>
          <Text variant="body-m-regular" color="contentSecondary">
            {subheader}
          </Text>
        </Box>
        {children}
      </Box>
    </KeyboardAvoidingView>
  );
}
