import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { readMember } from '@/core/api/apiErrorPredicates';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppStore } from '@/core/store/hooks';
import { getTrueTime } from '@/core/time/backEndTime';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { cryptoOrdersApi } from '@/domain/crypto/cryptoOrdersApi';
import type { CryptoOrderEstimateRequest, CryptoQuote } from '@/domain/crypto/endpoints';

const logger = baseLogger.extend('CryptoQuoteRefresh');

const MOST_REFRESHES = 6;
const REFRESH_AHEAD_MS = 2 * ONE_SEC_IN_MS;

interface QuoteRefresh {
  expiresAt: string;
  /** What the next quote is asked for. */
  request: CryptoOrderEstimateRequest;
  /** While false, quotes are neither asked for nor taken. */
  isActive: boolean;
  onQuoteRefresh: (quote: CryptoQuote) => void;
}

/** The clock that quotes expire by; the phone's may be wrong. */
const msUntil = (time: string) => Date.parse(time) - getTrueTime();

/** Keeps the price good for as long as someone may still be looking, and tells when it no longer is. */
export function useCryptoQuoteRefresh(props: QuoteRefresh) {
  const { expiresAt, isActive, onQuoteRefresh, request } = props;
  const { dispatch } = useAppStore();
  const [refreshAttempts, setRefreshAttempts] = useState(0);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [expired, setExpired] = useState<string>();
  const [failure, setFailure] = useState<unknown>();
  const isInFlight = useRef(false);
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const take = useEffectEvent((quote: CryptoQuote, asked: CryptoOrderEstimateRequest) => {
    // Whoever is placing the order has agreed to the one before, and another amount has another price.
    if (!isActive || JSON.stringify(asked) !== JSON.stringify(request)) return;
    setRefreshAttempts((count) => count + 1);
    onQuoteRefresh(quote);
  });

  async function refresh() {
    if (isInFlight.current) return;
    isInFlight.current = true;
    setIsRefreshing(true);
    const { initiate } = cryptoOrdersApi.endpoints.orderEstimate;
    const { request } = props;
    const { data, error } = await dispatch(initiate(request, { track: false }));
    isInFlight.current = false;
    if (!isMounted.current) return;
    setIsRefreshing(false);
    setFailure(error);
    if (data) return take(data, request);
    logger.warn('The quote could not be refreshed', { error });
    // The service is out of order, and further requests don't help it.
    if (readMember(error, 'status') === 500) setRefreshAttempts(MOST_REFRESHES);
  }
  const refreshNow = useEffectEvent(refresh);

  const hasReachedMaxAttempts = refreshAttempts >= MOST_REFRESHES;
  useEffect(() => {
    if (!isActive) return;
    if (hasReachedMaxAttempts) {
      logger.info('Maximum refresh attempts reached', { attempts: MOST_REFRESHES });
      return;
    }
    const wait = Math.max(msUntil(expiresAt) - REFRESH_AHEAD_MS, 0);
    const timer = setTimeout(() => void refreshNow(), wait);
    return () => clearTimeout(timer);
  }, [isActive, expiresAt, hasReachedMaxAttempts]);

  useEffect(() => {
    const timer = setTimeout(() => setExpired(expiresAt), Math.max(msUntil(expiresAt), 0));
    return () => clearTimeout(timer);
  }, [expiresAt]);

  return {
    isRefreshing,
    /** Why the latest price that was asked for didn't come. */
    failure,
    /** Nothing can be bought or sold at this price anymore. */
    isExpired: expired === expiresAt,
    /** Asks for a price at once, and goes on from there. */
    resetRefreshAttempts() {
      setRefreshAttempts(0);
      void refresh();
    },
  };
}
