import type { ImageSourcePropType } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { Card } from 'vantu-ui/molecules/cards/Card';

interface PurchasePowerCellProps {
  /** Stand on their side of the picture. */
  leftText?: string;
  rightText?: string;
  imageSource: ImageSourcePropType;
  testID: string;
}

interface PurchasePowerCellListProps {
  purchasePowerList: readonly PurchasePowerCellProps[];
}

/** Steps, each with its picture. */
export const PurchasePowerCellList = ({ purchasePowerList }: PurchasePowerCellListProps) => (
  <Box>
    {purchasePowerList.map((cell) => (
      <PurchasePowerCell key={cell.testID} {...cell} />
    ))}
  </Box>
);

const PurchasePowerCell = (props: PurchasePowerCellProps) => (
  <Card variant="flat" padding="m" marginBottom="m" testID={props.testID}>
    <Box
      flexDirection={useIsEnlarged() ? 'column' : 'row'}
      alignItems="center"
      justifyContent="center"
      gap="m"
    >
      <CellText text={props.leftText} />
      <ThemedImage source={props.imageSource} width={110} height={110} />
      <CellText text={props.rightText} />
    </Box>
  </Card>
);

const CellText = ({ text }: { text?: string }) =>
  text ? (
    <Text variant="title-s-medium" flex={1} testID="pay-later-purchase-power-big-cell-1-text">
      {text}
    </Text>
  ) : null;
