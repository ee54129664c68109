import { Text } from '../../atoms/Text';
import type { SearchBarProps } from './searchBarProps';

/** What stands in a search bar that nothing can be typed into, such as one that opens a search screen. */
export const SearchBarText = (props: SearchBarProps) => {
  const { value, placeholder, highLightedText, iconColor, testID } = props;
  return (
    <Text
      variant="title-s-regular"
      color={value || highLightedText ? 'contentPrimary' : 'contentTertiary'}
      flex={1}
      minWidth={0}
      marginVertical="s"
      testID={testID}
    >
      {value || highLightedText ? value : placeholder}
      {highLightedText ? (
        <Text variant="title-s-medium" color={iconColor}>
          {highLightedText}
        </Text>
      ) : null}
    </Text>
  );
};
