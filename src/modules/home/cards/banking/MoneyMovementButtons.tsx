import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import {
  type MoneyMovementButton,
  useMoneyMovementActionButtons,
} from './useMoneyMovementActionButtons';

/** Side by side, as far as there are any. */
export function MoneyMovementButtons(props: Parameters<typeof useMoneyMovementActionButtons>[0]) {
  const { firstButton, secondButton } = useMoneyMovementActionButtons(props);
  const buttons = [firstButton, secondButton].filter((button) => button !== undefined);
  if (buttons.length === 0) return null;
  return (
    <Box flexDirection="row" gap="s" paddingHorizontal="m" paddingBottom="m">
      {buttons.map((button) => (
        <ActionButton key={button.testID} {...button} />
      ))}
    </Box>
  );
}

const ActionButton = ({ text, ...button }: MoneyMovementButton) => (
  <Box flex={1}>
    <Button size="small" {...button}>
      {text}
    </Button>
  </Box>
);
