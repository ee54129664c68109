import { type ComponentType, createElement, type PropsWithChildren } from 'react';

type Provider = ComponentType<PropsWithChildren>;

/** One provider out of many; the first encloses all others. */
export const nestProviders =
  (providers: Provider[]): Provider =>
  ({ children }) =>
    providers.reduceRight((inner, Provider) => createElement(Provider, null, inner), children);
