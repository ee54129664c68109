import { RefreshControl, ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { TamloLogo } from 'vantu-ui/atoms/TamloLogo';
import { Text } from 'vantu-ui/atoms/Text';
import { safeToCurrencyFormat } from '@/core/format/currency/safeToCurrencyFormat';
import { useSessionManager } from '@/core/managers/useSessionManager';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useTotalBalance } from '../hooks/useTotalBalance';
import '../strings';

export function BalanceScreen() {
  const { top } = useSafeAreaInsets();
  const { signOut } = useSessionManager();
  const { balance, hasFailed, isRefreshing, refetch } = useTotalBalance();

  return (
    <ScrollView
      contentContainerStyle={{ paddingTop: top }}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refetch} />}
    >
      <Box padding="m" gap="huge">
        <Box flexDirection="row" alignItems="center" justifyContent="space-between">
          <TamloLogo color="contentPrimary" height={24} />
          <PressableContainer hitSlop={12} onPress={() => void signOut()}>
            <Text variant="body-m-medium" color="contentLink">
              {templateTs1('homeSignOut')}
            </Text>
          </PressableContainer>
        </Box>
        <Box
          backgroundColor="backgroundSecondary"
          borderColor="borderCard"
          borderRadius={16}
          borderWidth={1}
          gap="xs"
          padding="l"
        >
          <Text variant="body-m-regular" color="contentSecondary">
            {templateTs1('homeTotalBalance')}
          </Text>
          {hasFailed && balance === undefined ? (
            <BalanceFailed onRetry={refetch} />
          ) : (
            <Text variant="title-3x-bold" skeleton={balance === undefined} testID="total-balance">
              {safeToCurrencyFormat({ value: balance })}
            </Text>
          )}
        </Box>
      </Box>
    </ScrollView>
  );
}

const BalanceFailed = ({ onRetry }: { onRetry: () => void }) => (
  <Box gap="s">
    <Text variant="body-m-regular" accessibilityLiveRegion="polite">
      {templateTs1('homeBalanceFailed')}
    </Text>
    <PressableContainer alignSelf="flex-start" onPress={onRetry}>
      <Text variant="title-s-bold" color="contentLink">
        {templateTs1('homeBalanceRetry')}
      </Text>
    </PressableContainer>
  </Box>
);
