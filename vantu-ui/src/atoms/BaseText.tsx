import { Text, type TextProps } from 'react-native';

/** A heading leaves no word alone on its last line. */
export const BaseText = (props: TextProps) =>
  props.accessibilityRole === 'header' ? (
    <Text textBreakStrategy="balanced" {...props} />
  ) : (
    <Text {...props} />
  );
