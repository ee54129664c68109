import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { CreditCardActivationChecklist } from './CreditCardActivationChecklist';

export const CreditCardFirstSteps = () => (
  <CreditCardActivationChecklist onLearnMore={useOpenRoute('CreditCardActivationChecklist')} />
);
