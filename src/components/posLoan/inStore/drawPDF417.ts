import { pdf417 } from 'bwip-js/generic';

/** A code's dark parts, where its thinnest bar is one wide. */
export type CodeDrawing = { path: string; width: number; height: number };

/** Few columns make wide bars, and tall rows are read even when the phone is held at an angle. */
const SHAPE = { columns: 2, rowmult: 4 };

const unused = () => {};

/** A PDF417 code, as the registers of the shops read it. */
export function drawPDF417(text: string): CodeDrawing {
  const drawing = { path: '', width: 0, height: 0 };
  return pdf417<CodeDrawing>(
    { bcid: 'pdf417', text, scale: 1, ...SHAPE },
    {
      init: (width, height) => Object.assign(drawing, { width, height }),
      polygon: (corners) => {
        drawing.path += `M${corners.map((corner) => corner.join(' ')).join('L')}z`;
      },
      end: () => drawing,
      scale: () => null,
      measure: () => ({ width: 0, ascent: 0, descent: 0 }),
      line: unused,
      hexagon: unused,
      ellipse: unused,
      fill: unused,
      text: unused,
    },
  );
}
