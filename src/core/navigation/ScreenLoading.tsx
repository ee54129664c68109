import { ActivityIndicator } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

type Props = { hasFailed: boolean; onRetry: () => void };

/** Stands in for a screen whose code is on its way, or can't be had just now. */
export function ScreenLoading({ hasFailed, onRetry }: Props) {
  const { colors } = useDesignTheme();
  return (
    <Box flex={1} alignItems="center" justifyContent="center" padding="xl" gap="l">
      {hasFailed ? (
        <>
          <Text variant="body-m-regular" color="contentSecondary" textAlign="center">
            {templateTs1('screenLoadingFailed')}
          </Text>
          <PressableContainer padding="s" onPress={onRetry}>
            <Text variant="title-s-bold">{templateTs1('screenLoadingRetry')}</Text>
          </PressableContainer>
        </>
      ) : (
        <ActivityIndicator
          color={colors.contentTertiary}
          accessibilityLabel={templateTs1('screenLoading')}
        />
      )}
    </Box>
  );
}
