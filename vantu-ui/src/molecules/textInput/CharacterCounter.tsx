import { Text } from '../../atoms/Text';

interface CharacterCounterProps {
  value?: string;
  maxLength: number;
  testID?: string;
}

export const CharacterCounter = ({ value = '', maxLength, testID }: CharacterCounterProps) => (
  <Text
    variant="title-xs-regular"
    color={value.length === maxLength ? 'accentE' : 'contentSecondary'}
    testID={`${testID}-character-counter`}
  >
    {`${value.length}/${maxLength}`}
  </Text>
);
