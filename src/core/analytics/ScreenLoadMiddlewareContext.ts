/*
 * Carries the screen load middleware in a ref; undefined tells a reader that no provider encloses
 * it.
 */
import { createContext, type RefObject } from 'react';
import type { ScreenLoadMiddleware } from './ScreenLoadMiddleware';

export const ScreenLoadMiddlewareContext = createContext<
  RefObject<ScreenLoadMiddleware> | undefined
>(undefined);
