import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';

export const PointsPillBanner = ({ text, testID, ...box }: BoxProps & { text: string }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    justifyContent="flex-start"
    gap="xs"
    paddingVertical="xs"
    paddingHorizontal="s"
    marginHorizontal="m"
    borderRadius={20}
    backgroundColor="productPointsPrimary"
    {...box}
    testID={`${testID}-container`}
  >
    <CircleWell size="m" color="greenXDark" testID={`${testID}-circle-well`}>
      <VANTUIcon
        name="CashControlPointsFire"
        size="m"
        color="productPointsPrimary"
        testID={`${testID}-icon`}
      />
    </CircleWell>
    <Text
      variant="title-xs-bold"
      color="greenXDark"
      style={{ flexShrink: 1 }}
      testID={`${testID}-text`}
    >
      {text}
    </Text>
  </Box>
);
