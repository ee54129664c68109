import { useFreeModuleOnTheSequencer, useShouldShowModule } from '@/core/sequencer/useSequencer';
import { useValueShowcaseToastMessages } from '@/domain/rewards/valueShowcase/useValueShowcaseToastMessages';
import { usePointsToastMessages } from './usePointsToastMessages';
import { useToastsInTurn } from './useToastsInTurn';
import { ValueShowcaseToastLottieIcon } from './ValueShowcaseToastLottieIcon';

const TURN = { module: 'cashback-toasts', screen: 'Balance' } as const;

/** Tells customers of the points and the money they earned since they were last at home. */
export function useValueShowcaseToast() {
  const points = usePointsToastMessages();
  const values = useValueShowcaseToastMessages();
  const showInTurn = useToastsInTurn();
  const free = useFreeModuleOnTheSequencer(TURN);
  useShouldShowModule({
    ...TURN,
    isReady: !points.isLoading && !values.isLoading,
    condition: points.hasChanged || values.showDifferences,
    callback: () => {
      showInTurn([
        ...points.messages.map(({ message }) => ({ header: message, product: 'Points' as const })),
        ...values.messages.map(({ message }) => ({
          header: message,
          icon: <ValueShowcaseToastLottieIcon />,
        })),
      ]);
      if (points.hasChanged) points.storeNewPointsValues();
      if (values.showDifferences) values.storeNewValues();
      free();
    },
  });
}
