/*
 * Hands out a function that shows a toast with the activation text each time it is called.
 */
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export function useShowCardActivatedToast() {
  const { show } = useToast();
  return () =>
    void show({ header: templateTs1('creditCardActivated'), product: 'CreditCard', duration: 2 });
}
