import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { Button, type ButtonProps } from 'vantu-ui/molecules/button/Button';
import {
  type MoneyMovementButton,
  useMoneyMovementActionButtons,
} from './useMoneyMovementActionButtons';

type MoneyMovementButtonsProps = Parameters<typeof useMoneyMovementActionButtons>[0] &
  Pick<BoxProps, 'paddingBottom' | 'paddingHorizontal'> & {
    moveButtonColor?: ButtonProps['color'];
    moveButtonVariant?: ButtonProps['variant'];
  };

/** The longest word in them has room: on an enlarged page they stand one below the other. */
const LEAST_WIDTH = 90;

/** Side by side, as far as there are any. */
export function MoneyMovementButtons(props: MoneyMovementButtonsProps) {
  const {
    moveButtonColor,
    moveButtonVariant,
    paddingHorizontal = 'm',
    paddingBottom = 'm',
    ...pocket
  } = props;
  const { firstButton, secondButton } = useMoneyMovementActionButtons(pocket);
  if (!firstButton && !secondButton) return null;
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      gap="s"
      paddingHorizontal={paddingHorizontal}
      paddingBottom={paddingBottom}
    >
      {firstButton ? <ActionButton {...firstButton} /> : null}
      {secondButton ? (
        <ActionButton
          {...secondButton}
          color={moveButtonColor ?? secondButton.color}
          variant={moveButtonVariant}
        />
      ) : null}
    </Box>
  );
}

type ActionButtonProps = MoneyMovementButton & Pick<ButtonProps, 'variant'>;

const ActionButton = ({ text, ...button }: ActionButtonProps) => (
  <Box flexGrow={1} flexShrink={1} flexBasis={LEAST_WIDTH}>
    <Button size="small" flexGrow={1} {...button}>
      {text}
    </Button>
  </Box>
);
