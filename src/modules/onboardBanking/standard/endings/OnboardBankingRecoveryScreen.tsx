import type { ComponentProps } from 'react';
import { logger } from '@/domain/onboarding/banking/applicationRules';
import { RecoveryPage } from '../../recovery/RecoveryPage';

const FLOW = { name: 'OnboardBanking', testID: 'onboard-banking', logger } as const;

/** All pages of the recovery. */
export const OnboardBankingRecoveryScreen = ({
  route,
}: Pick<ComponentProps<typeof RecoveryPage>, 'route'>) => (
  <RecoveryPage flow={FLOW} route={route} />
);
