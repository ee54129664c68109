import type { ComponentProps, ReactNode } from 'react';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { MoneyMovementButtons } from '@/components/moneyButtons/MoneyMovementButtons';
import { safeToCurrencyFormat } from '@/core/format/currency';

interface BalanceCardProps {
  eyebrow: string;
  balance?: number;
  /** The ways to move the money. */
  children: ReactNode;
  testID: string;
}

export const BalanceCard = ({ eyebrow, balance, children, testID }: BalanceCardProps) => (
  <Card testID={`${testID}-card`}>
    <Header
      eyebrow={eyebrow}
      title={safeToCurrencyFormat({ value: balance })}
      testID={`${testID}-header`}
    />
    {children}
  </Card>
);

type MoneyMovementActionButtonsProps = Omit<
  ComponentProps<typeof MoneyMovementButtons>,
  'isLoading' | 'paddingBottom' | 'paddingHorizontal'
>;

/** Under the balance of a pocket, on its card. */
export const MoneyMovementActionButtons = (props: MoneyMovementActionButtonsProps) => (
  <MoneyMovementButtons {...props} isLoading={false} paddingHorizontal="none" paddingBottom="xs" />
);
