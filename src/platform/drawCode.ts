import { code128, pdf417, qrcode } from 'bwip-js/generic';

/** A code's dark parts, to be filled by the rule "evenodd", in units of its own. */
export type CodeDrawing = { path: string; width: number; height: number };

type Options = Parameters<typeof pdf417>[0] & {
  columns?: number;
  rowmult?: number;
  eclevel?: 'H';
};

/** As the registers of the shops read it. Its thinnest bar is one wide. */
export const drawPDF417 = (text: string) =>
  // Few columns make wide bars, and tall rows are read even when the phone is held at an angle.
  draw(pdf417, { bcid: 'pdf417', text, scale: 1, columns: 2, rowmult: 4 });

/** A linear barcode, whose thinnest bar is two wide. */
export const drawCode128 = (text: string) => draw(code128, { bcid: 'code128', text, scale: 2 });

/** It can be read with up to a third of it hidden. */
export const drawQRCode = (text: string) =>
  draw(qrcode, { bcid: 'qrcode', text, scale: 1, eclevel: 'H' });

const unused = () => {};

function draw(encode: typeof pdf417, options: Options): CodeDrawing {
  const drawing = { path: '', width: 0, height: 0 };
  return encode<CodeDrawing>(options, {
    init: (width, height) => Object.assign(drawing, { width, height }),
    line: (x, _bottom, _x, _top, width) => {
      drawing.path += `M${x - width / 2} 0h${width}V${drawing.height}h${-width}z`;
    },
    polygon: (corners) => {
      drawing.path += `M${corners.map((corner) => corner.join(' ')).join('L')}z`;
    },
    end: () => drawing,
    scale: () => null,
    measure: () => ({ width: 0, ascent: 0, descent: 0 }),
    hexagon: unused,
    ellipse: unused,
    fill: unused,
    text: unused,
  });
}
