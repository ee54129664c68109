import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { closeButtonHeaderWithCustomPress } from '@/core/header/closeButtonHeaderWithCustomPress';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useTransactionDisputeForm } from '../form/useTransactionDisputeForm';
import { useExitBumperModal } from './useExitBumperModal';

type FormExit = { closeForm: () => void; showHeaderLeft?: boolean };

/** Closing asks first while answers would be lost; nobody leaves before the reply is there. */
export function useFormExit({ closeForm, showHeaderLeft }: FormExit) {
  const navigation = useNavigation();
  const { submission } = useTransactionDisputeForm();
  const showExitBumper = useExitBumperModal({ onConfirm: closeForm });
  const onClosePress = useLatestRef(() => {
    if (submission.isUnderWay()) return;
    if (submission.stage === 'sent') closeForm();
    else showExitBumper();
  });

  useLayoutEffect(() => {
    const onPress = () => onClosePress.current();
    navigation.setOptions({
      header: closeButtonHeaderWithCustomPress({ onPress, showHeaderLeft }),
    });
  }, [navigation, onClosePress, showHeaderLeft]);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (submission.isUnderWay()) event.preventDefault();
      }),
    [navigation, submission],
  );
}
