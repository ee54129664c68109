import { ClientError, ErrorType } from '@/core/errors/ClientError';
import { convertToAddress } from '@/core/forms/address/addressShapes';
import { selectApplicationPersonHomeAddress } from '@/core/onboarding/onboardingSelectors';
import { forgetPagesAhead } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { useSaveAddress } from '@/domain/onboarding/answers/useSaveAddress';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import type { OnboardingRoutes } from '../../routes';
import { useNextStep } from '../useNextStep';

/** Has mail sent to where the applicant lives, and goes on. */
export function useMailToHomeAddress(currPage: keyof OnboardingRoutes) {
  const getHomeAddress = useLazySelector(selectApplicationPersonHomeAddress);
  const dispatch = useAppDispatch();
  const save = useSaveAddress('MAILING');
  const openNextStep = useNextStep({ currPage });
  return useStepTask(async () => {
    const address = getHomeAddress();
    if (!address) {
      throw new ClientError({ message: 'No home address', type: ErrorType.UpdateMailingAddress });
    }
    const application = await save(convertToAddress(address));
    // Whoever had begun to enter another address for mail isn't led back there.
    dispatch(forgetPagesAhead());
    openNextStep({ application });
  });
}
