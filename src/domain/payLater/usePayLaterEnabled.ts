import { selectIsPayLaterUser } from '@/core/enrollments/enrollmentSelectors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useAppSelector } from '@/core/store/hooks';

export const usePayLaterEnabled = (): boolean => {
  const isOn = useBooleanFlag('user-can-view-pay-later');
  return useAppSelector(selectIsPayLaterUser) && isOn === true;
};
