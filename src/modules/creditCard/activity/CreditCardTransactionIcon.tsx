import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import type { CreditCardTransaction } from '@/domain/creditCard/endpoints';
import {
  getCreditCardTransactionCategoryIconProps,
  getCreditCardTransactionIconProps,
} from './transactionIcons';

interface CreditCardTransactionIconProps {
  transaction: CreditCardTransaction;
  testID: string;
}

/** Tells at a glance what kind of transaction it is. */
export const CreditCardTransactionIcon = (props: CreditCardTransactionIconProps) => {
  const { testID, ...look } = getCreditCardTransactionIconProps(props.transaction);
  return <GenericIcon {...look} testID={`${props.testID}-${testID}`} />;
};

export const CreditCardCategoryIcon = ({ category }: { category: string }) => (
  <GenericIcon {...getCreditCardTransactionCategoryIconProps(category)} />
);

type GenericIconProps = ReturnType<typeof getCreditCardTransactionIconProps>;

const GenericIcon = ({ wellColor, testID, ...icon }: GenericIconProps) => (
  <CircleWell color={wellColor} testID={testID}>
    <VANTUIcon {...icon} size="l" />
  </CircleWell>
);
