import { NavigationContext } from '@react-navigation/native';
import { type ContextType, type ReactNode, useRef, useState } from 'react';

/** A screen, as its parts know it. */
export type Page = ContextType<typeof NavigationContext>;

type Layer<Content> = { id: number; page: Page; content: Content; isOpen: boolean };

/**
 * For providers that ask something over whatever screen needs it. Each question belongs to its page: while another
 * shows, it waits out of sight, and that one may ask as well.
 */
export function usePageLayers<Content>() {
  const lastId = useRef(0);
  // One that has closed is kept while it fades out.
  const [layers, setLayers] = useState<Layer<Content>[]>([]);

  const addLayer = (page: Page) => {
    const id = ++lastId.current;
    return {
      show: (content: Content) =>
        setLayers((all) => [
          ...all.filter((each) => each.isOpen && each.id !== id),
          { id, page, content, isOpen: true },
        ]),
      hide: () =>
        setLayers((all) => all.map((each) => (each.id === id ? { ...each, isOpen: false } : each))),
    };
  };
  /** For a page that is gone, to which nobody comes back. */
  const removeLayersOf = (page: Page) =>
    setLayers((all) => all.filter((each) => each.page !== page || !each.isOpen));
  const drawLayers = (draw: (content: Content, isOpen: boolean) => ReactNode) =>
    layers.map(({ id, page, content, isOpen }) => (
      <NavigationContext key={id} value={page}>
        {draw(content, isOpen)}
      </NavigationContext>
    ));
  return { addLayer, removeLayersOf, drawLayers };
}
