import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';

type Step = {
  /** A browser can also go back over several pages at once, or to a state of its own. */
  isOnePage: boolean;
};

/**
 * Asks a page before the phone's back button or a browser's leads away from it. Where it answers that it
 * has seen to the press, nothing more happens. What the app's own buttons do is never asked about.
 */
export function useInterceptBack(hasSeenToIt: (step: Step) => boolean) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const latest = useLatestRef(hasSeenToIt);
  useEffect(() => {
    if (!isFocused) return;
    return navigation.addListener('beforeRemove', (event) => {
      const { type, source } = event.data.action;
      // An action of the app names the page it comes from.
      if (source !== undefined || (type !== 'GO_BACK' && type !== 'RESET')) return;
      if (latest.current({ isOnePage: type === 'GO_BACK' })) event.preventDefault();
    });
  }, [isFocused, navigation, latest]);
}
