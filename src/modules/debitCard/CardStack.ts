/*
 * Builds the navigator of the debit card from cardScreens, with CardStackLayout as its layout.
 */
import { makeStack } from '@/core/navigation/makeStack';
import { CardStackLayout } from './CardStackLayout';
import type { CardRoutes } from './routes';
import { cardScreens } from './screens';

export const CardStack = makeStack<CardRoutes>(cardScreens, { layout: CardStackLayout });
