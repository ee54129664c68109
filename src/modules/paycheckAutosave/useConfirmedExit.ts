import { useLayoutEffect } from 'react';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { leaveScreen } from '@/core/header/leaveScreen';
import { usePaycheckAutosaveNavigation } from './usePaycheckAutosaveNavigation';

/** The header's close button leaves the flow; where something would be lost, it asks first. */
export function useConfirmedExit(hasSomethingToLose: boolean) {
  const navigation = usePaycheckAutosaveNavigation();
  useLayoutEffect(() => {
    const headerRight = createNavigationCloseButton({
      onPress: () =>
        hasSomethingToLose
          ? navigation.navigate('PaycheckAutosaveExitModal')
          : leaveScreen(navigation, 'go-to-parent'),
    });
    navigation.setOptions({ headerRight });
  }, [navigation, hasSomethingToLose]);
}
