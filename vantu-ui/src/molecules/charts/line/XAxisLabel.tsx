import { Text, type TextProps } from '../../../atoms/Text';

export default function XAxisLabel({ testID, ...text }: TextProps) {
  return (
    <Text
      color="contentTertiary"
      variant="title-xs-medium"
      {...text}
      testID={`${testID}-chart-x-axis-label`}
    />
  );
}
