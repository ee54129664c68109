import { type NavigationAction, usePreventRemove } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { renderNavigationHeader } from '@/core/header/navigationHeader';
import type { CardFieldState } from '@/platform/cardVault/cardVaultTypes';

interface AddCardNavigation {
  dispatch(action: NavigationAction): void;
  goBack(): void;
  setOptions(options: { header: () => React.ReactNode }): void;
}

interface AddCardSpeedBumpOptions {
  navigation: AddCardNavigation;
  /** By field; nothing is lost while all are empty. */
  vgsFieldsState: Record<string, CardFieldState>;
  headerTitle: string;
  /** Without it the screen keeps the header of its stack, and is left at once. */
  enableSpeedBump?: boolean;
}

/** Asks before a card that was typed is thrown away, whichever way the customer leaves. */
export function useShowAddCardSpeedBump(options: AddCardSpeedBumpOptions) {
  const { navigation, vgsFieldsState, headerTitle, enableSpeedBump = true } = options;
  const [confirmExitDialogVisible, setConfirmExitDialogVisible] = useState(false);
  const wayOut = useRef<NavigationAction>(undefined);
  const mayLeave = useRef(false);

  const hasTyped = Object.values(vgsFieldsState).some(({ isEmpty = true }) => !isEmpty);
  usePreventRemove(enableSpeedBump && hasTyped, ({ data }) => {
    if (mayLeave.current) return navigation.dispatch(data.action);
    wayOut.current = data.action;
    setConfirmExitDialogVisible(true);
  });

  useLayoutEffect(() => {
    if (!enableSpeedBump) return;
    navigation.setOptions({
      header: () =>
        renderNavigationHeader({
          title: headerTitle,
          canGoBack: false,
          hideVantuLogo: true,
          headerRight: createNavigationCloseButton({ onPress: () => navigation.goBack() }),
        }),
    });
  }, [navigation, headerTitle, enableSpeedBump]);

  return {
    confirmExitDialogVisible,
    setConfirmExitDialogVisible,
    /** Goes on to where the customer was about to go. */
    leave: () => wayOut.current && navigation.dispatch(wayOut.current),
    /** From now on nothing is lost. */
    letLeave: () => {
      mayLeave.current = true;
    },
  };
}
