import { Text } from 'vantu-ui/atoms/Text';

interface RowActionProps {
  label?: string;
  /** Says what a press on the row does; otherwise it only tells how things stand. */
  isLink?: boolean;
  testID?: string;
}

/** The word at the end of a row. The row takes the press. */
export const RowAction = ({ label, isLink = true, testID }: RowActionProps) => (
  <Text
    variant="title-xs-medium"
    color={isLink ? 'productCashPrimary' : 'contentTertiary'}
    testID={testID}
  >
    {label}
  </Text>
);
