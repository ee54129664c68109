import { useEffect, useState } from 'react';
import { useIsScreenFocused } from '../../hooks/useIsScreenFocused';
import { useSheetClosings } from '../../overlay/sheetClosings';
import { Button, type ButtonProps } from './Button';
import { useSaidDisabled } from './useSaidDisabled';

/**
 * For what can't be taken back, such as a payment. Many people press twice whatever they press, and where the first
 * press has led here, the second one would pay unseen. So it takes none before its words could be read.
 */
export function CarefulButton(props: ButtonProps & { children: string }) {
  const { children, disabled = false, loading = false, skeleton = false } = props;
  const isEarly = !useHasBeenSeen(loading || skeleton ? undefined : children);
  const state = useSaidDisabled(isEarly || disabled);
  return <Button {...props} {...state} {...(isEarly && IGNORES_PRESSES)} />;
}

const IGNORES_PRESSES = { onPress: () => {}, analytics: undefined, hapticFeedback: false };

/** Longer than two presses by habit are apart, also where the first one's page comes at once. */
const GLANCE_MS = 750;

/** Whether the words have been in view for a moment, since they are what they are now. */
function useHasBeenSeen(words: string | undefined): boolean {
  const isInView = useIsScreenFocused();
  const closings = useSheetClosings();
  const view = isInView && words !== undefined ? `${closings} ${words}` : undefined;
  const [seen, setSeen] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSeen(view), GLANCE_MS);
    return () => {
      clearTimeout(timer);
      setSeen(undefined);
    };
  }, [view]);
  return view !== undefined && seen === view;
}
