/*
 * Picks the text of the button that leads back to the partner, so the ending screens needn't tell
 * the two partners apart themselves.
 */
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectTamloEcomCREWLINECrossSellMode } from '@/domain/wallet/tamloSlice';
import '../../strings';

/** Names the partner whom the customer goes back to. */
export function useBackButtonText() {
  const isCrewline = useAppSelector(selectTamloEcomCREWLINECrossSellMode) === true;
  return templateTs1(
    isCrewline ? 'tamloCrewlineCrossSellReturnButton' : 'tamloBackToGrovaneButton',
  );
}
