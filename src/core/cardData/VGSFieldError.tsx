import { useAccessibilityAnnouncement } from 'vantu-ui/accessibility/useAccessibilityAnnouncement';
import { Text } from 'vantu-ui/atoms/Text';

interface VGSFieldErrorProps {
  errorText: string;
  showError: boolean;
  testID?: string;
}

/** The line under a card field that says what is wrong with it. */
export function VGSFieldError({ errorText, showError, testID }: VGSFieldErrorProps) {
  useAccessibilityAnnouncement({ stringToAnnounce: errorText, shouldAnnounce: showError });
  if (!showError) return null;
  return (
    <Text
      variant="title-xs-regular"
      color="accentE"
      marginTop="xs"
      marginHorizontal="s"
      testID={testID}
    >
      {errorText}
    </Text>
  );
}
