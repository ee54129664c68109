import { createContext } from 'react';

/** Which dialogs and sheets are open above a phone's page. Only the topmost is read out. */
export interface OpenLayers {
  /** Of two layers the one with the higher number lies above. It's open until the function returned is called. */
  open: (layer: number) => () => void;
  isCovered: (layer: number) => boolean;
  isPageCovered: () => boolean;
  subscribe: (onChange: () => void) => () => void;
}

export const OpenLayersContext = createContext<OpenLayers>({
  open: () => () => {},
  isCovered: () => false,
  isPageCovered: () => false,
  subscribe: () => () => {},
});

export function makeOpenLayers(): OpenLayers {
  const layers = new Set<number>();
  const listeners = new Set<() => void>();
  const tell = () => {
    for (const listener of listeners) listener();
  };
  return {
    open: (layer) => {
      layers.add(layer);
      tell();
      return () => {
        layers.delete(layer);
        tell();
      };
    },
    isCovered: (layer) => layers.has(layer) && layer < Math.max(...layers),
    isPageCovered: () => layers.size > 0,
    subscribe: (onChange) => {
      listeners.add(onChange);
      return () => void listeners.delete(onChange);
    },
  };
}
