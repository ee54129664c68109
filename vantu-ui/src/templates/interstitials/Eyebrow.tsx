import { Text } from '../../atoms/Text';
import type { ColorKey } from '../../theme/colors';

interface EyebrowProps {
  text: string;
  color?: ColorKey;
  testID?: string;
}

/** The small line above the first page of an offer. */
export const Eyebrow = ({ text, color = 'backgroundPrimary', testID }: EyebrowProps) => (
  <Text
    variant="title-xs-regular"
    color={color}
    marginBottom="tiny"
    textTransform="uppercase"
    numberOfLines={1}
    testID={`${testID}-eyebrow`}
  >
    {text}
  </Text>
);
