import { useValueShowcaseToast } from './useValueShowcaseToast';

export function EarningsToasts() {
  useValueShowcaseToast();
  return null;
}
