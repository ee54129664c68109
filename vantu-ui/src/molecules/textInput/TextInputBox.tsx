/*
 * Works out the look of a field's frame from the theme and hands it to PressableContainer. Layers
 * are spread from general to particular, and a later one wins: defaults, variant, disabled,
 * border, then the caller's own props.
 */
import { PressableContainer, type PressableContainerProps } from '../../atoms/PressableContainer';
import { useDesignTheme } from '../../theme/useDesignTheme';
import type { Theme } from '../../theme/vantuThemeConfig';

export type TextInputBoxVariant = Exclude<keyof Theme['textInputBoxVariants'], 'defaults'>;

export type TextInputBoxProps = Omit<PressableContainerProps, 'variant'> & {
  variant?: TextInputBoxVariant;
  isFocused?: boolean;
  isError?: boolean;
  isDisabled?: boolean;
};

/** The frame around a field. */
export function TextInputBox(props: TextInputBoxProps) {
  // The three flags are taken out so that rest doesn't carry them on to the container.
  const { variant = 'row', isFocused, isError, isDisabled, ...rest } = props;
  const { textInputBoxVariants } = useDesignTheme();
  const look = { ...textInputBoxVariants.defaults, ...textInputBoxVariants[variant] };
  return (
    <PressableContainer
      {...look}
      {...('padding' in look && { paddingVertical: look.padding, paddingHorizontal: look.padding })}
      {...(isDisabled && textInputBoxVariants.disabled)}
      {...borderOf(props)}
      {...rest}
    />
  );
}

function borderOf({ isFocused, isError }: TextInputBoxProps) {
  // An error outranks focus: a focused field with an error gets accentE.
  if (isError) return { borderColor: 'accentE' } as const;
  return isFocused ? ({ borderColor: 'borderFocus' } as const) : undefined;
}
