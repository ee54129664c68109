import { CellTemplate, type CellTemplateProps } from './CellTemplate';
import { cellLine } from './CellText';

type Line = 'Primary' | 'Secondary' | 'Tertiary';

type SkeletonCellTemplateProps = Omit<CellTemplateProps, 'chevron' | 'disabled' | 'variant'> & {
  /** The lines to draw where the caller gives no node. */
  leftColumnLabels: readonly Line[];
  rightColumnLabels?: readonly Line[];
};

const LINES = [
  { name: 'Primary', variant: 'primary', leftWidth: '45%' },
  { name: 'Secondary', variant: 'secondary', leftWidth: '65%' },
  { name: 'Tertiary', variant: 'secondary', leftWidth: '45%' },
] as const;

/** Stands for a cell while it loads. */
export function SkeletonCellTemplate(props: SkeletonCellTemplateProps) {
  const { leftColumnLabels, rightColumnLabels, ...rest } = props;
  const { testID } = rest;
  const placeholders: CellTemplateProps = {};
  LINES.forEach(({ name, variant, leftWidth }, index) => {
    const draw = (side: 'left' | 'right', placeholderWidth: number | `${number}%`) =>
      cellLine({ skeleton: true, testID }, `${side}-col-${index + 1}`, {
        label: 'PLACEHOLDER',
        variant,
        placeholderWidth,
      });
    if (leftColumnLabels.includes(name))
      placeholders[`LeftColumn${name}`] = draw('left', leftWidth);
    if (rightColumnLabels?.includes(name)) placeholders[`RightColumn${name}`] = draw('right', 60);
  });
  return <CellTemplate {...placeholders} {...rest} variant="small" chevron={false} disabled />;
}
