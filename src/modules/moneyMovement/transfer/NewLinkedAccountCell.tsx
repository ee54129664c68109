import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/transfers/texts/strings';

interface NewLinkedAccountCellProps {
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
}

/** The way to link an account at another bank. */
export const NewLinkedAccountCell = ({ onPress, disabled, testID }: NewLinkedAccountCellProps) => (
  <Card marginTop="xl" marginBottom="none">
    <SmallCell
      LeftmostColumn={<VANTUIcon name="GenericPlusCircle" size="sxl" product="Cash" />}
      leftColumnPrimaryLabel={templateTs1('transferAddNewBankAccount')}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
    />
  </Card>
);
