import type { ScreenEntry } from '@/core/navigation/ScreenEntry';
import type { CrossSellRoutes } from '../routes';
import type { CrossSellHeader } from './crossSellHeaders';

/** The screens of one part of the offer, as the stack takes them in. */
export type CrossSellScreens = Partial<Record<keyof CrossSellRoutes, ScreenEntry<CrossSellHeader>>>;
