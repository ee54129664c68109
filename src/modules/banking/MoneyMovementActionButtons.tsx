import type { ComponentProps } from 'react';
import { MoneyMovementButtons } from '@/components/moneyButtons/MoneyMovementButtons';

type MoneyMovementActionButtonsProps = Omit<
  ComponentProps<typeof MoneyMovementButtons>,
  'isLoading' | 'paddingBottom' | 'paddingHorizontal'
>;

/** Under the balance of a pocket, on its card. */
export const MoneyMovementActionButtons = (props: MoneyMovementActionButtonsProps) => (
  <MoneyMovementButtons {...props} isLoading={false} paddingHorizontal="none" paddingBottom="xs" />
);
