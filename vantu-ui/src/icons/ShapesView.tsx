import Svg, { Circle, Ellipse, Line, Path, Polygon, Polyline, Rect } from 'react-native-svg';
import { ICON_SQUARE, type ShapesProps } from './shapes';

const ELEMENTS = {
  path: Path,
  circle: Circle,
  ellipse: Ellipse,
  line: Line,
  polygon: Polygon,
  polyline: Polyline,
  rect: Rect,
};

export function ShapesView(props: ShapesProps) {
  const { shapes, color, fillOpacity, strokeWidth, viewBox = ICON_SQUARE, ...size } = props;
  return (
    <Svg
      {...size}
      viewBox={viewBox}
      fill={fillOpacity ? color : 'none'}
      fillOpacity={fillOpacity}
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {shapes.map(([name, attributes]) => {
        const Element = ELEMENTS[name] as typeof Path;
        return <Element key={JSON.stringify(attributes)} {...attributes} />;
      })}
    </Svg>
  );
}
