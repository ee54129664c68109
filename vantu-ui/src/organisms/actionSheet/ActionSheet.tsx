import { type ComponentType, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ONE_SEC_IN_MS } from '../../utils/timing';
import type { ActionSheetProps } from './actionSheetProps';
import type { SheetPanelProps } from './SheetPanel';
import type { SheetHandle } from './useSheet';

/** The sheet brings the animation and the gesture library with it, which no screen should wait for. */
const loadPanel = () => import('./SheetPanel').then((module) => module.SheetPanel);

/** A panel over the lower part of the screen, closed until its handle presents it. */
export function ActionSheet({ actionSheetRef, onDismiss, ...sheet }: ActionSheetProps) {
  const [Panel, setPanel] = useState<ComponentType<SheetPanelProps>>();
  const [isPresented, setIsPresented] = useState(false);
  const panel = useRef<SheetHandle>(null);

  useEffect(() => {
    const timer = setTimeout(() => void loadPanel().catch(() => {}), ONE_SEC_IN_MS);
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

  return Panel && isPresented ? <Panel {...sheet} ref={panel} onDismiss={leave} /> : null;
}
