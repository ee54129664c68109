import type { ComponentProps } from 'react';
import { createThemedBox } from '../atoms/Box';
import { GradientView, type GradientViewProps } from '../atoms/GradientView';
import type { GradientKey } from '../theme/gradients';
import { useDesignTheme } from '../theme/useDesignTheme';
import type { LinearGradient } from '../utils/cssGradient';

type GradientLine = Pick<LinearGradient, 'start' | 'end'>;

/** A box of the theme would take `start` and `end` for its own position, so they come in as one. */
const ThemedGradient = createThemedBox(
  ({ line, ...rest }: Omit<GradientViewProps, keyof GradientLine> & { line: GradientLine }) => (
    <GradientView {...rest} {...line} />
  ),
);

export type GradientBoxProps = Omit<
  ComponentProps<typeof ThemedGradient>,
  'colors' | 'line' | keyof GradientLine
> &
  GradientLine & {
    /** Colour values, or the name of a gradient of the theme. */
    colors: readonly string[] | GradientKey;
  };

export function GradientBox({ colors, start, end, ...rest }: GradientBoxProps) {
  const { gradients } = useDesignTheme();
  const values = typeof colors === 'string' ? [...(gradients[colors] ?? [])] : colors;
  return <ThemedGradient {...rest} colors={values} line={{ start, end }} />;
}
