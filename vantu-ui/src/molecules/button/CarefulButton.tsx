import { useEffect, useState } from 'react';
import { useIsScreenFocused } from '../../hooks/useIsScreenFocused';
import { useLayerClosings } from '../../overlay/layerClosings';
import { Button, type ButtonProps } from './Button';
import { useSaidDisabled } from './useSaidDisabled';

type CarefulButtonProps = ButtonProps & {
  children: string;
  /** What of its words has to be read: all, unless it repeats what the customer is typing. */
  news?: string;
};

/**
 * For what can't be taken back, such as a payment. Many people press twice whatever they press, and where the first
 * press has led here, the second one would pay unseen. So it takes none before its words could be read, and is pale
 * until then.
 */
export function CarefulButton({ news, ...props }: CarefulButtonProps) {
  const { children, disabled = false, loading = false, skeleton = false } = props;
  const hasWords = !loading && !skeleton;
  const hasBeenSeen = useHasBeenSeen(hasWords ? (news ?? children) : undefined);
  const state = useSaidDisabled(disabled || !hasBeenSeen);
  const isWaiting = hasWords && !disabled && !hasBeenSeen;
  return <Button {...props} {...state} {...(isWaiting && WAITING)} />;
}

const WAITING = { opacity: 0.5, onPress: () => {}, analytics: undefined, hapticFeedback: false };

/** Longer than two presses by habit are apart, also where the first one's page comes at once. */
const GLANCE_MS = 750;

/** Whether the words have been in view for a moment, since they are what they are now. */
function useHasBeenSeen(words: string | undefined): boolean {
  const isInView = useIsScreenFocused();
  const closings = useLayerClosings();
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
