import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBankingCommandCreatePinwheelAccessTokenMutation } from '@/domain/banking/commands/linkedAccountCommands';
import { LONGEST_OPENING_MS, useLoadLimit } from '@/platform/webPage/useLoadLimit';
import { useFinishSwitch } from './useFinishSwitch';

const logger = new EnhancedLogger({
  namespace: 'SetupDirectDepositSwitchScreen',
  teamTag: 'CORE_APP',
});

/** Gets the token for the firm's pages, and follows them from there until the customer leaves. */
export function useDirectDepositSwitch() {
  const navigation = useNavigation();
  const userId = useAppSelector(selectUserId);
  const { showDialog } = useSpeedBumpDialog();
  const [createToken] = useBankingCommandCreatePinwheelAccessTokenMutation();
  const [stage, setStage] = useState<'opening' | 'open' | 'failed'>('opening');
  const [token, setToken] = useState<string>();
  const finish = useFinishSwitch();

  const leave = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  const fail = (message: string, error?: unknown) => {
    logger.error(message, { error });
    // Whoever has left meanwhile needn't hear of it.
    if (!navigation.isFocused()) return;
    setStage('failed');
    showDialog({
      header: templateTs1('errorModalDefaultHeader'),
      primaryBody: templateTs1('errorModalDefaultSubheader'),
      product: 'Cash',
      primaryButton: {
        text: templateTs1('errorModalDefaultButtonText'),
        analytics: ['PinwheelScreenErrorModal'],
        onPress: leave,
      },
      onCloseButton: leave,
    });
  };

  const start = useEffectEvent(async () => {
    const { data, error } = await createToken({ user_id: userId });
    if (data) setToken(data.token);
    else fail('Unable to complete Create Pinwheel Access Token command', error);
  });
  useEffect(() => void start(), []);

  const isWaitingForPages = token !== undefined && stage === 'opening';
  useLoadLimit(isWaitingForPages, () => fail('Pinwheel didn’t open'), LONGEST_OPENING_MS);

  return {
    token: stage === 'failed' ? undefined : token,
    isOpening: stage === 'opening',
    onOpen: () => setStage('open'),
    onExit(hasSucceeded: boolean) {
      if (hasSucceeded) finish();
      else if (stage === 'opening') fail('Pinwheel ended before it opened');
      else leave();
    },
  };
}
