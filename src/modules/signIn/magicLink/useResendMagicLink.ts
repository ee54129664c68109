import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { showErrorModal } from '@/core/app/appSlice';
import { useAuthenticationCommandStartMagicLinkStepUpMutation } from '@/core/authUser/accountCommands';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export function useResendMagicLink() {
  const [codeResentAt, setCodeResentAt] = useState(0);
  const [startStepUp] = useAuthenticationCommandStartMagicLinkStepUpMutation();
  const dispatch = useAppDispatch();
  const toast = useToast();

  const sendMagicLink = async () => {
    const { error } = await startStepUp({ command_name: 'START_MAGIC_LINK_STEP_UP' });
    if (error) {
      dispatch(showErrorModal());
      return;
    }
    setCodeResentAt(Date.now());
    toast.show({ header: templateTs1('magicLinkResentToast') });
  };
  return { sendMagicLink, codeResentAt };
}
