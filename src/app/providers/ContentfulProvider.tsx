import { type PropsWithChildren, useEffect } from 'react';
import { useGetAssetsQuery } from '@/core/api/families/contentfulApi';
import { baseLogger } from '@/core/logger/baseLogger';
import { DAY_IN_MS } from '@/core/time/timeConstants';

const logger = baseLogger.extend('ContentfulProvider');

/** Keeps the pictures and texts that change without a new build at hand, and at most a day old. */
export function ContentfulProvider({ children }: PropsWithChildren) {
  const { error } = useGetAssetsQuery(undefined, {
    pollingInterval: DAY_IN_MS,
    selectFromResult: ({ error }) => ({ error }),
  });
  useEffect(() => {
    if (error) logger.error('Error fetching Contentful assets', { ...error });
  }, [error]);
  return children;
}
