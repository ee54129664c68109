import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { fitFontSize } from './fitText';

type Options = { contentDiameter: number; initialFontSize: number };

/** Makes a text smaller, from one layout to the next, until it fits into a ring. */
export function useResizableTextLayout({ contentDiameter, initialFontSize }: Options) {
  const [fontSize, setFontSize] = useState(initialFontSize);
  const [isPending, setIsPending] = useState(true);
  const [seen, setSeen] = useState({ contentDiameter, initialFontSize });
  if (seen.contentDiameter !== contentDiameter || seen.initialFontSize !== initialFontSize) {
    setSeen({ contentDiameter, initialFontSize });
    setIsPending(true);
  }

  function handleTextLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Also later on: the balance may have grown by a digit.
    if (contentDiameter <= 0) return;
    const { width, height } = layout;
    const most = initialFontSize;
    const next = fitFontSize({ width, height, diameter: contentDiameter, fontSize, most });
    if (next === fontSize) setIsPending(false);
    else setFontSize(next);
  }

  return { currentFontSize: fontSize, isFontAdjustmentPending: isPending, handleTextLayout };
}
