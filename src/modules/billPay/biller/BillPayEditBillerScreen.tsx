/*
 * Opens the biller form with the biller from the route params, so its fields start out filled, and
 * puts the cell for removing that same biller below them.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BillPayRoutes } from '../routes';
import { BillerForm } from './BillerForm';
import { RemoveBillerCell } from './RemoveBillerCell';
import '../strings';

type Props = StaticScreenProps<BillPayRoutes['BillPayEditBiller']>;

/** Corrects what is known of a biller, or removes them. */
export const BillPayEditBillerScreen = ({ route: { params } }: Props) => (
  <BillerForm title={templateTs1('billPayEditTitle')} biller={params.biller}>
    <RemoveBillerCell biller={params.biller} />
  </BillerForm>
);
