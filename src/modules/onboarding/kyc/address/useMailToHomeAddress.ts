import { ClientError, ErrorType } from '@/core/errors/ClientError';
import { convertToAddress } from '@/core/forms/address/addressShapes';
import { selectApplicationPersonHomeAddress } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { useSaveAddress } from '@/domain/onboarding/answers/useSaveAddress';
import type { OnboardingRoutes } from '../../routes';
import { useNextStep } from '../useNextStep';
import { useStepTask } from '../useStepTask';

/** Has mail sent to where the applicant lives, and goes on. */
export function useMailToHomeAddress(currPage: keyof OnboardingRoutes) {
  const getHomeAddress = useLazySelector(selectApplicationPersonHomeAddress);
  const save = useSaveAddress('MAILING');
  const openNextStep = useNextStep({ currPage });
  return useStepTask(async () => {
    const address = getHomeAddress();
    if (!address) {
      throw new ClientError({ message: 'No home address', type: ErrorType.UpdateMailingAddress });
    }
    openNextStep({ application: await save(convertToAddress(address)) });
  });
}
