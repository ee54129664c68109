import {
  type ComponentType,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { useKeyHold } from '../../overlay/useKeyHold';
import type { ColorKey } from '../../theme/colors';
import { fetchAhead } from '../../utils/fetchAhead';
import { ONE_SEC_IN_MS } from '../../utils/timing';
import type { ActionSheetContentProps } from './ActionSheetContent';
import type { SheetPanelProps } from './SheetPanel';
import type { Dismissal } from './useIsDismissible';
import type { SheetHandle } from './useSheet';

export interface ActionSheetProps
  extends Omit<
    ActionSheetContentProps,
    'defaultCloseAction' | 'isDismissibleCloseButton' | 'isLeaving'
  > {
  actionSheetRef: Ref<SheetHandle>;
  /** The sheet's name for analytics; an empty one reports nothing. */
  analytics: AnalyticsPair;
  /** The heights it rests at: points, or shares such as "50%". */
  snapPoints?: (number | string)[];
  /** One height in points, where there are no snap points. */
  height?: number;
  /** The snap point it opens at. */
  index?: number;
  isDismissible?: Dismissal;
  hideHandle?: boolean;
  backgroundColor?: ColorKey;
  onDismiss?: () => void;
}

/** A panel over the lower part of the screen, closed until its handle presents it. */
export function ActionSheet({ actionSheetRef, onDismiss, ...sheet }: ActionSheetProps) {
  const [Panel, setPanel] = useState<ComponentType<SheetPanelProps>>();
  const [isPresented, setIsPresented] = useState(false);
  // One that is asked for while it closes begins anew, as it would a moment later.
  const [round, setRound] = useState(0);
  const panel = useRef<SheetHandle>(null);
  // What is typed while it is on its way isn't for the page below.
  useKeyHold(isPresented && !Panel);

  useEffect(() => {
    const timer = setTimeout(() => fetchAhead(loadPanel).catch(() => {}), ONE_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, []);

  const leave = () => {
    setIsPresented(false);
    onDismiss?.();
  };

  useImperativeHandle(actionSheetRef, () => ({
    present: () => {
      if (panel.current) return panel.current.present();
      setIsPresented(true);
      loadPanel().then(
        (loaded) => setPanel(() => loaded),
        () => leave(),
      );
    },
    close: () => (panel.current ? panel.current.close() : setIsPresented(false)),
  }));

  return Panel && isPresented ? (
    <Panel
      key={round}
      {...sheet}
      ref={panel}
      onDismiss={leave}
      onPresentAnew={() => setRound(round + 1)}
    />
  ) : null;
}

/** The sheet brings the animation and the gesture library with it, which no screen should wait for. */
const loadPanel = () => import('./SheetPanel').then((module) => module.SheetPanel);
