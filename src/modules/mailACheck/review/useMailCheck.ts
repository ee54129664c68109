import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useSuccessModal } from '@/core/dialogs/useSuccessModal';
import { toCurrencyFormat } from '@/core/format/currency';
import { leaveScreen } from '@/core/header/leaveScreen';
import { useLoader } from '@/core/loader/useLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { clearMailACheck } from '@/domain/banking/bankingSlice';
import { type Check, createCheckDesk } from './createCheckDesk';
import { explainCheckError } from './explainCheckError';
import '../strings';

const logger = new EnhancedLogger({ namespace: 'Mail a Check', teamTag: 'MONEY' });

type Stage = 'open' | 'sending' | 'checking' | 'sent';

/** Has the check mailed, and leaves the flow once it is on its way. */
export function useMailCheck() {
  const store = useAppStore();
  const navigation = useNavigation();
  const toast = useToast();
  const { show: showCheckmark } = useSuccessModal();
  const [mailOnce] = useState(() => createCheckDesk(store));
  const [stage, setStage] = useState<Stage>('open');
  const isUnderWay = useRef(false);
  const isBusy = stage === 'sending' || stage === 'checking';
  useLoader({
    isLoading: isBusy,
    loadingText: {
      title: templateTs1(stage === 'checking' ? 'mailACheckStillSending' : 'mailACheckSending'),
    },
  });
  usePreventRemove(isBusy, () => {});

  const leave = useEffectEvent(() => {
    showCheckmark({ product: 'Cash' });
    leaveScreen(navigation, 'go-to-parent');
    store.dispatch(clearMailACheck());
  });
  // The screen can't be left before it has been drawn as no longer busy.
  useEffect(() => {
    if (stage === 'sent') leave();
  }, [stage]);

  async function mail(check: Check) {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setStage('sending');
    try {
      await mailOnce(check, () => setStage('checking'));
      toast.show({
        header: templateTs1('mailACheckSentHeader'),
        subheader: templateTs1('mailACheckSentText', {
          amount: toCurrencyFormat(check.amount),
          name: check.name,
        }),
        product: 'Cash',
      });
      setStage('sent');
    } catch (error) {
      logger.error('Unable to mail a check', { error });
      setStage('open');
      isUnderWay.current = false;
      store.dispatch(showErrorModal(explainCheckError(error)));
    }
  }
  return { mail, isBusy, isSent: stage === 'sent' };
}
