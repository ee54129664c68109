import type { StaticScreenProps } from '@react-navigation/native';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { CreditBuilderDetailRoutes } from '../routes';
import { CreditBuilderTransactionsSnapshot } from './CreditBuilderTransactionsSnapshot';

type PropsOf<Name extends keyof CreditBuilderDetailRoutes> = StaticScreenProps<
  CreditBuilderDetailRoutes[Name]
>;

/** What was paid into the account that is open. */
export const CreditBuilderPaymentActivityScreen = ({
  route,
}: PropsOf<'CreditBuilderPaymentActivity'>) => (
  <ActivityPage pocketId={route.params.pocketId} testID="credit-builder-payment-activity-screen" />
);

/** The same of an account that is closed; the header says from when to when it was open. */
export const CreditBuilderPreviousActivityScreen = ({
  route,
}: PropsOf<'CreditBuilderPreviousActivity'>) => (
  <ActivityPage pocketId={route.params.pocketId} testID="credit-builder-previous-activity-screen" />
);

const ActivityPage = ({ pocketId, testID }: { pocketId: string; testID: string }) => (
  <ScrollLayout testID={testID}>
    <Spacer vertical="m" />
    <CreditBuilderTransactionsSnapshot pocketId={pocketId} />
  </ScrollLayout>
);
