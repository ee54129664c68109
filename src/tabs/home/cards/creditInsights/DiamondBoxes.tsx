import { Box } from 'vantu-ui/atoms/Box';

const SIZES = {
  small: { width: 16, height: 24, diamond: 7 },
  medium: { width: 32, height: 48, diamond: 14 },
  large: { width: 40, height: 60, diamond: 18 },
};

type DiamondBoxesProps = { quantity?: number; size?: keyof typeof SIZES; testID?: string };

/** Stands in for the digits of a number that isn't told yet. */
export function DiamondBoxes({ quantity = 0, size = 'small', testID }: DiamondBoxesProps) {
  const { width, height, diamond } = SIZES[size];
  const boxes = Array.from({ length: quantity }, (_, index) => `box-${index}`);
  return (
    <Box flexDirection="row" gap="tiny" aria-hidden testID={testID}>
      {boxes.map((key) => (
        <Box
          key={key}
          width={width}
          height={height}
          borderRadius={5}
          backgroundColor="backgroundQuaternary"
          alignItems="center"
          justifyContent="center"
        >
          <Box
            width={diamond}
            height={diamond}
            backgroundColor="backgroundSecondary"
            style={{ transform: [{ rotate: '45deg' }] }}
          />
        </Box>
      ))}
    </Box>
  );
}
