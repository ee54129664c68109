import { makeStack } from '@/core/navigation/makeStack';
import type { CreditCardRoutes } from './routes';
import { creditCardScreens } from './screens';

export const CreditCardStack = makeStack<CreditCardRoutes>(creditCardScreens);
