import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { showErrorModal } from '@/core/app/appSlice';
import { startEmailPasswordless } from '@/core/auth/startPasswordless';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '../hooks/useGetProduct';
import './strings';

/** E-mails the code again, as often as it is asked for. */
export function useResendEmailCode(email: string) {
  const { uiProduct } = useGetProduct();
  const toast = useToast();
  const track = useAnalyticsTrack();
  const dispatch = useAppDispatch();

  return async () => {
    try {
      await startEmailPasswordless(email);
      toast.show({ header: templateTs1('passwordlessCodeResendToast'), product: uiProduct });
    } catch {
      void track('LoginErrorModalDisplayed', { loginType: 'email' });
      dispatch(showErrorModal());
    }
  };
}
