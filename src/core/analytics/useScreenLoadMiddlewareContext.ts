/*
 * Gives the screen-load middleware from the context and throws without a provider, so that callers
 * needn't check for null.
 */
import { useContext } from 'react';
import { ScreenLoadMiddlewareContext } from './ScreenLoadMiddlewareContext';

export function useScreenLoadMiddlewareContext() {
  const middleware = useContext(ScreenLoadMiddlewareContext);
  if (!middleware) {
    throw new Error(
      "Couldn't find a Screen Loading Middleware. Is your component inside an Analytics Provider?",
    );
  }
  return middleware;
}
