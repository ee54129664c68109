import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import type { DiscoverMoreItem } from './DiscoverMoreItem';

export const getWaitlistState = (appears: boolean) => (appears ? 'appears' : 'does_not_appear');

export function useDiscoverMoreLoadEvent(isLoading: boolean, items: DiscoverMoreItem[]) {
  const names = items.map(({ name }) => name);
  const properties = {
    DiscoverMoreCreditBuilder: getWaitlistState(names.includes('CreditBuilder')),
    DiscoverMoreCreditInsights: getWaitlistState(names.includes('CreditScore')),
    DiscoverMoreFirstPosition: names[0],
    DiscoverMoreFeatures: names,
  };
  useLoadEvent(
    'HomeDiscoverMore',
    isLoading ? { status: 'loading' } : { status: 'loaded', properties },
  );
}
