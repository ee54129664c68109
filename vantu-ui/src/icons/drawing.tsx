import { ShapesView } from './ShapesView';
import type { Shapes } from './shapes';

export interface DrawingProps {
  width: number;
  height: number;
  color: string;
  testID?: string;
}

export type Drawing = (props: DrawingProps) => React.JSX.Element;

interface Look {
  fillOpacity?: number;
  strokeWidth?: number;
}

export function drawing(shapes: Shapes, { fillOpacity = 0, strokeWidth }: Look = {}): Drawing {
  return (props) => (
    <ShapesView
      {...props}
      shapes={shapes}
      fillOpacity={fillOpacity}
      strokeWidth={strokeWidth ?? lineWidth(props.width)}
    />
  );
}

/** Large icons take finer lines, so that their weight on the page stays that of the text. */
const lineWidth = (size: number) => (size >= 64 ? 1.25 : size >= 28 ? 1.5 : 2);

export const solid = (shapes: Shapes) => drawing(shapes, { fillOpacity: 1 });
/** Tinted inside: the look of a selected tab. */
export const tinted = (shapes: Shapes) => drawing(shapes, { fillOpacity: 0.3 });
export const bold = (shapes: Shapes) => drawing(shapes, { strokeWidth: 3 });
export const thin = (shapes: Shapes) => drawing(shapes, { strokeWidth: 1.5 });
