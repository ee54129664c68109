import { ICON_SQUARE, type ShapesProps } from './shapes';

/** Where people set colors of their own, an icon takes that of the text around it; larger drawings keep theirs. */
const AS_AROUND = { forcedColorAdjust: 'inherit' } as const;

/** The browser draws vectors by itself, without the drawing library. */
export function ShapesView(props: ShapesProps) {
  const { shapes, width, height, color, fillOpacity, strokeWidth, viewBox, testID } = props;
  return (
    <svg
      aria-hidden
      data-testid={testID}
      width={width}
      height={height}
      viewBox={viewBox ?? ICON_SQUARE}
      fill={fillOpacity ? 'currentColor' : 'none'}
      fillOpacity={fillOpacity}
      stroke="currentColor"
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={{ display: 'block', flexShrink: 0, color, ...(!viewBox && AS_AROUND) }}
    >
      {shapes.map(([Element, attributes]) => (
        <Element key={JSON.stringify(attributes)} {...attributes} />
      ))}
    </svg>
  );
}
