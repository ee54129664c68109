import { selectIsCrewlineUser } from '@/core/enrollments/enrollmentSelectors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { isProd, isStaging } from '@/core/settings/environment';
import { useAppSelector } from '@/core/store/hooks';

/** Only builds that customers don't have show the workplace product. */
export function useIsCrewlineInTamloEnabled({ skip = false }: { skip?: boolean } = {}): boolean {
  const isCrewlineUser = useAppSelector(selectIsCrewlineUser);
  const isOff = skip || isProd() || isStaging() || !isCrewlineUser;
  const isEnabled = useBooleanFlag('crewline-in-tamlo-enabled', { skip: isOff });
  return !isOff && isEnabled === true;
}
