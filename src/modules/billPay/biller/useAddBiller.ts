import { CommonActions, useNavigation } from '@react-navigation/native';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useBillPayCommandAddBillerMutation } from '@/domain/billPay/billPayApi';
import type { NewBiller } from '@/domain/billPay/endpoints';
import type { BillPayRoutes } from '../routes';

const logger = new EnhancedLogger({ namespace: 'Bill Pay', teamTag: 'MONEY' });

/** Adds a biller, and goes on to the first payment to them. */
export function useAddBiller() {
  const navigation = useNavigation();
  const [send, { isLoading }] = useBillPayCommandAddBillerMutation();
  const alone = useOneAtATime();

  const add = (biller: NewBiller) =>
    alone(async () => {
      try {
        const { biller_id } = await send(biller).unwrap();
        navigation.dispatch(payNext(biller_id));
      } catch (error) {
        // The customer has been told already.
        logger.error('Unable to add a biller', { error });
      }
    });
  return { add, isAdding: isLoading };
}

const FORMS: string[] = [
  'BillPayAddBiller',
  'BillPayBillerAddress',
] satisfies (keyof BillPayRoutes)[];

type State = Parameters<typeof CommonActions.reset>[0];

/** The way back from the payment leads past the forms, which have done their work. */
const payNext = (billerId: string) => (state: NonNullable<State>) => {
  const routes = [
    ...state.routes.filter(({ name }) => !FORMS.includes(name)),
    { name: 'BillPayAmount', params: { billerId } },
  ];
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as State);
};
