import { ICON_SQUARE, type ShapesProps } from './shapes';

/** The browser draws vectors by itself, without the drawing library. */
export function ShapesView(props: ShapesProps) {
  const {
    shapes,
    width,
    height,
    color,
    fillOpacity,
    strokeWidth,
    viewBox = ICON_SQUARE,
    testID,
  } = props;
  return (
    <svg
      aria-hidden
      data-testid={testID}
      width={width}
      height={height}
      viewBox={viewBox}
      fill={fillOpacity ? color : 'none'}
      fillOpacity={fillOpacity}
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={{ display: 'block', flexShrink: 0 }}
    >
      {shapes.map(([Element, attributes]) => (
        <Element key={JSON.stringify(attributes)} {...attributes} />
      ))}
    </svg>
  );
}
