import { logger } from '@/core/analytics/logger';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';

export function useLogAppState() {
  useAppStateChange({
    onForeground: () => logger.info('App moved to foreground'),
    onBackground: () => logger.info('App moved to background'),
  });
}
