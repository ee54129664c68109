import type { ComponentType } from 'react';
import type { CrossSellRoutes } from '../routes';
import type { CrossSellHeader } from './crossSellHeaders';

type Entry = {
  /** Each screen takes the props of its own route. */
  // biome-ignore lint/suspicious/noExplicitAny: the stack hands every screen what its route holds
  component: ComponentType<any>;
  header: CrossSellHeader;
};

/** The screens of one part of the offer, as the stack takes them in. */
export type CrossSellScreens = Partial<Record<keyof CrossSellRoutes, Entry>>;
