import type { ComponentProps } from 'react';
import { RecoveryPage } from '../../recovery/RecoveryPage';
import { logger } from '../logger';

const FLOW = { name: 'InAppOnboardBanking', testID: 'in-app-onboard-banking', logger } as const;

/** All pages of the recovery. */
export const InAppOnboardBankingRecoveryScreen = ({
  route,
}: Pick<ComponentProps<typeof RecoveryPage>, 'route'>) => (
  <RecoveryPage flow={FLOW} route={route} />
);
