import type { ComponentType } from 'react';
import { loadableScreen } from '@/core/navigation/loadableScreen';
import { LazilyLoadedCard, type LazyCardLook } from './LazilyLoadedCard';

/** A product's card whose code loads once the page shows. */
export function lazyCard(load: () => Promise<ComponentType>, look: LazyCardLook) {
  const card = loadableScreen<object>(load);
  return () => <LazilyLoadedCard card={card} {...look} />;
}
