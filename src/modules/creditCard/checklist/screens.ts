import { closeButtonHeaderWithAction } from '@/core/header/closeButtonHeaders';
import { lazyScreen } from '@/core/navigation/lazyScreen';

/** The first steps with a new card. */
export const checklistScreens = {
  CreditCardActivationChecklist: {
    screen: lazyScreen(
      () => import('./CreditCardActivationChecklistScreen'),
      'CreditCardActivationChecklistScreen',
    ),
    options: { header: closeButtonHeaderWithAction('go-back') },
  },
};
