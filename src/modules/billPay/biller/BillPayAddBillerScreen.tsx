import { templateTs1 } from '@/core/strings/templateTs1';
import { BillerForm } from './BillerForm';
import '../strings';

/** Asks who sent a bill that the customer wants to pay. */
export const BillPayAddBillerScreen = () => <BillerForm title={templateTs1('billPayNewTitle')} />;
