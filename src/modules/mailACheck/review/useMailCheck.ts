import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { toCurrencyFormat } from '@/core/format/currency';
import { leaveScreen } from '@/core/header/leaveScreen';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppStore } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { clearMailACheck } from '@/domain/banking/bankingSlice';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import { type Check, createCheckDesk } from './createCheckDesk';
import { explainCheckError } from './explainCheckError';
import '../strings';

const logger = new EnhancedLogger({ namespace: 'Mail a Check', teamTag: 'MONEY' });

/** Has the check mailed, and leaves the flow once it is on its way. */
export function useMailCheck() {
  const store = useAppStore();
  const navigation = useNavigation();
  const toast = useToast();
  const [mailOnce] = useState(() => createCheckDesk(store));
  const { make, isBusy, isMade } = usePaymentUnderWay({
    sendingText: templateTs1('mailACheckSending'),
    checkingText: templateTs1('mailACheckStillSending'),
    explain: explainCheckError,
    logger,
    failure: 'Unable to mail a check',
    leave() {
      leaveScreen(navigation, 'go-to-parent');
      store.dispatch(clearMailACheck());
    },
  });

  const mail = (check: Check) =>
    make(async (onReplyLost) => {
      await mailOnce(check, onReplyLost);
      toast.show({
        header: templateTs1('mailACheckSentHeader'),
        subheader: templateTs1('mailACheckSentText', {
          amount: toCurrencyFormat(check.amount),
          name: check.name,
        }),
        product: 'Cash',
      });
    });
  return { mail, isBusy, isSent: isMade };
}
