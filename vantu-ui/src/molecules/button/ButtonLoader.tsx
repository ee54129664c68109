import { useDesignTheme } from '../../theme/useDesignTheme';
import { LoaderDots } from '../LoaderDots';
import { assertValidVariantColorCombination } from './buttonColorRules';
import type { ButtonPartProps } from './buttonPartProps';

export function ButtonLoader(props: Omit<ButtonPartProps, 'state'>) {
  const { color, size, variant, testID } = props;
  assertValidVariantColorCombination({ color, variant });
  const { buttonContent, buttonTextSize } = useDesignTheme();
  return (
    <LoaderDots
      size={buttonTextSize[size].lineHeight}
      variant={buttonContent[variant].loading[color].color}
      testID={`${testID}-loader`}
    />
  );
}
