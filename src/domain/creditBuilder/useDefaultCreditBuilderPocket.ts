import { selectCreditBuilderIds } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectDefaultCreditBuilderPocket } from './creditBuilderSelectors';

/** The account that every screen shows, once it is loaded. */
export function useDefaultCreditBuilderPocket() {
  const pocketIds = useAppSelector(selectCreditBuilderIds) ?? '';
  return { pocketIds, pocket: useAppSelector(selectDefaultCreditBuilderPocket(pocketIds)) };
}
