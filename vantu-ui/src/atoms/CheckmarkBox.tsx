import { useDesignTheme } from '../theme/useDesignTheme';
import { PressableContainer, type PressableContainerProps } from './PressableContainer';

export type CheckmarkVariant = 'radio' | 'box' | 'isolated';

export type CheckmarkBoxProps = PressableContainerProps & { variant: CheckmarkVariant };

export function CheckmarkBox({ variant, ...rest }: CheckmarkBoxProps) {
  const { checkmarkBoxVariants } = useDesignTheme();
  return (
    <PressableContainer
      {...checkmarkBoxVariants.defaults}
      {...checkmarkBoxVariants[variant]}
      {...rest}
    />
  );
}
