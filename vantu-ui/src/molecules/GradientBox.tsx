import type { ComponentProps } from 'react';
import { createThemedBox } from '../atoms/createThemedBox';
import { GradientView } from '../atoms/GradientView';
import type { GradientKey } from '../theme/gradients';
import { useDesignTheme } from '../theme/useDesignTheme';

const ThemedGradient = createThemedBox(GradientView);

export type GradientBoxProps = Omit<ComponentProps<typeof ThemedGradient>, 'colors'> & {
  /** Colour values, or the name of a gradient of the theme. */
  colors: readonly string[] | GradientKey;
};

export function GradientBox({ colors, ...rest }: GradientBoxProps) {
  const { gradients } = useDesignTheme();
  const values = typeof colors === 'string' ? [...(gradients[colors] ?? [])] : colors;
  return <ThemedGradient {...rest} colors={values} />;
}
