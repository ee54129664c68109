import type { ComponentType } from 'react';
import { afterFirstScreen } from '@/core/navigation/firstScreen';
import { loadableScreen } from '@/core/navigation/loadableScreen';
import { LazilyLoadedSection, type ProductLook } from './LazilyLoadedSection';

/** A part of the home screen whose code comes after the balance; a product's card has its `look`. */
export function lazySection(load: () => Promise<ComponentType>, product?: ProductLook) {
  const section = loadableScreen<object>(() => afterFirstScreen().then(load));
  return () => <LazilyLoadedSection section={section} product={product} />;
}
