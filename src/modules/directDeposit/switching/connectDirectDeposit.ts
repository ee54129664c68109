import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { standInUrl } from '@/core/settings/environment';
import type { AnalyticsProperties } from '@/platform/analytics';
import { openAtomic } from '@/platform/payrollSwitching/openAtomic';

type Track = (name: string, properties?: AnalyticsProperties) => void;

/** Opens the firm's pages; `onFinish` runs only when the pay was switched. */
export async function connectDirectDeposit(
  publicToken: string,
  track: Track,
  onFinish?: () => void,
) {
  const outcome = await openAtomic(
    {
      config: {
        publicToken,
        deeplink: { step: 'search-company' },
        tasks: [{ operation: 'deposit' }],
        theme: { dark: true },
        scope: 'user-link',
      },
      onInteraction: ({ name }) => track('atomic: interaction event', { interactionName: name }),
    },
    standInUrl(STAND_IN_PATHS.PAYROLL_SWITCHING),
  );
  if ('taskId' in outcome) {
    track('atomic: finish event', { taskId: outcome.taskId });
    onFinish?.();
  } else track('atomic: close event', { reason: outcome.reason });
}
