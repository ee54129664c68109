import { CellText } from 'vantu-ui/molecules/cells/CellText';

/** Stands in a cell for money that never moved; the test id is the cell's. */
export const StruckAmount = ({ amount, testID }: { amount: string; testID: string }) => (
  <CellText
    cellTextVariant="primaryMedium"
    state="disabled"
    textDecorationLine="line-through"
    testID={`${testID}-right-col-1`}
  >
    {amount}
  </CellText>
);
