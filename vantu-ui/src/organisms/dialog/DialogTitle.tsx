import { useAccessibilityFocus } from '../../accessibility/useAccessibilityFocus';
import { Text, type TextProps } from '../../atoms/Text';

/** The screen reader begins a dialog with its title, once the dialog itself has taken the focus. */
export function DialogTitle(props: TextProps) {
  const ref = useAccessibilityFocus({ delayMs: 1 });
  return (
    <Text
      ref={ref}
      accessibilityRole="header"
      variant="title-m-medium"
      textAlign="center"
      {...props}
    />
  );
}
