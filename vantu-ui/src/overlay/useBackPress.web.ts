import { useEffect, useEffectEvent } from 'react';
import { answerBack } from './browserSteps';

export function useBackPress(isActive: boolean, onBack?: () => void): void {
  const goBack = useEffectEvent(() => onBack?.());
  useEffect(() => (isActive ? answerBack(() => goBack()) : undefined), [isActive]);
}
