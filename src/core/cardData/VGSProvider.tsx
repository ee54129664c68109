import { type PropsWithChildren, useState } from 'react';
import { createCardForms } from './createCardForms';
import { VGSContext } from './VGSContext';

/** Stands above every screen that takes card data. */
export function VGSProvider({ children }: PropsWithChildren) {
  const [forms] = useState(createCardForms);
  return <VGSContext value={forms}>{children}</VGSContext>;
}
