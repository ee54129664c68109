import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { Button, type ButtonProps } from '../../molecules/button/Button';

interface ListMessageProps {
  title: string;
  text?: string;
  /** The label of the button below, such as one that tries again. */
  buttonText?: string;
  onPress?: () => unknown;
  /** What the button has begun is under way. */
  isBusy?: boolean;
  buttonColor?: ButtonProps['color'];
  analytics?: ButtonProps['analytics'];
  testID?: string;
}

/** Says in a list's own place that it is empty or couldn't be fetched. */
export const ListMessage = (props: ListMessageProps) => (
  <Box padding="xl" gap="xs" alignItems="center" aria-live="polite" testID={props.testID}>
    <Text variant="title-s-bold" textAlign="center" accessibilityRole="header">
      {props.title}
    </Text>
    {props.text ? (
      <Text variant="title-xs-regular" color="contentSecondary" textAlign="center">
        {props.text}
      </Text>
    ) : null}
    {props.buttonText ? (
      <Box marginTop="s">
        <Button
          size="small"
          variant="secondary"
          color={props.buttonColor}
          loading={props.isBusy}
          onPress={props.onPress}
          analytics={props.analytics}
          testID={`${props.testID}-button`}
        >
          {props.buttonText}
        </Button>
      </Box>
    ) : null}
  </Box>
);
