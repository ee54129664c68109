import type { PDFPageProxy } from 'pdfjs-dist';
import { bytesOf } from '../bytesOf';

/** Dots to a point of the page, so that small print stays sharp when it is zoomed. */
const SHARPNESS = 3;

/** Puts each page of a document into an element of the browser, as wide as that is. */
export async function drawPdfPages(url: string, target: HTMLElement, signal: AbortSignal) {
  const { getDocument } = await loadLibrary();
  signal.throwIfAborted();
  const task = getDocument({ data: bytesOf(url) });
  signal.addEventListener('abort', () => void task.destroy());
  const pdf = await task.promise;
  target.replaceChildren();
  for (let number = 1; number <= pdf.numPages; number += 1) {
    const page = await pdf.getPage(number);
    const { canvas, viewport } = await canvasFor(page, target.clientWidth);
    target.append(canvas);
    await page.render({ canvas, viewport }).promise;
  }
}

async function canvasFor(page: PDFPageProxy, width: number) {
  const scale = (width * SHARPNESS) / page.getViewport({ scale: 1 }).width;
  const viewport = page.getViewport({ scale });
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: viewport.width, height: viewport.height });
  canvas.style.cssText = 'display: block; width: 100%; margin-bottom: 8px; border-radius: 4px';
  // A drawing can't be listened to, but what stands on it can.
  canvas.setAttribute('role', 'img');
  const { items } = await page.getTextContent();
  const lines = items.map((item) => ('str' in item ? item.str : ''));
  canvas.setAttribute('aria-label', lines.filter(Boolean).join(' '));
  return { canvas, viewport };
}

/** Both halves in one place: the second finds the first, and needs no address of its own. */
async function loadLibrary() {
  const [library] = await Promise.all([
    import('pdfjs-dist/legacy/build/pdf.min.mjs'),
    import('pdfjs-dist/legacy/build/pdf.worker.min.mjs'),
  ]);
  return library;
}
