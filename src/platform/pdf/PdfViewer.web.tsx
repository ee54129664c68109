import { useEffect, useEffectEvent, useRef } from 'react';
import { drawPdfPages } from './drawPdfPages';
import type { PdfViewerProps } from './PdfViewerProps';

/** Draws the pages itself, as browsers of phones show no document inside a page. */
export function PdfViewer({ url, label, onLoad, onError }: PdfViewerProps) {
  const pages = useRef<HTMLElement>(null);
  const finish = useEffectEvent((error?: unknown) => (error ? onError(error) : onLoad()));
  useEffect(() => {
    const leaving = new AbortController();
    const tell = (error?: unknown) => {
      if (!leaving.signal.aborted) finish(error);
    };
    drawPdfPages(url, pages.current as HTMLElement, leaving.signal).then(() => tell(), tell);
    return () => leaving.abort();
  }, [url]);
  return (
    <section
      ref={pages}
      aria-label={label}
      // Keys scroll what has the focus.
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the pages can be longer than the screen
      tabIndex={0}
      style={{ flex: 1, minHeight: 0, overflowY: 'auto' }}
    />
  );
}
