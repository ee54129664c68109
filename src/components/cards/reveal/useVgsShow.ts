/*
 * Returns two requests to the card vault, a reveal and an order for a new number, with a loading
 * flag that covers both. Each passes through `ask`, which needs an account ID and an access token,
 * calls the vault, and logs and rethrows whatever fails. The `hasRevealed` ref links the two: a
 * reveal returns early while it is set, and an order clears it before asking.
 */
import { useEffect, useRef, useState } from 'react';
import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import {
  makeCreditCardRequestNewCardNumberDynamicVgsPath,
  makeCreditCardRevealDynamicVgsPath,
} from '@/core/cardData/vgsPaths';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { baseLogger } from '@/core/logger/baseLogger';
import { getSession } from '@/core/session/getSession';
import { standInUrl } from '@/core/settings/environment';
import { ONE_MIN_IN_MS } from '@/core/time/timeConstants';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import { onCardNumberCopied, revealCardData } from '@/platform/cardVault/cardReveal';
import { getAppVersionNumber } from '@/platform/device/getAppVersionNumber';
import { inTime } from '@/platform/inTime';

const logger = baseLogger.extend('VGSShow/useVgsShow');

/**
 * Has the vault show the credit card's data in its labels, once for each screen, and order a new card
 * number. Both reject when the vault or its back end refuses.
 */
export function useVgsShow(onVpanCopied?: () => void) {
  const accountId = useCreditCardAccountId();
  const hasRevealed = useRef(false);
  // A count, not a flag, since requests can overlap: 0, 1, 2, then 1 when the first ends, and
  // `isLoading` stays true until the second ends too.
  const [requests, setRequests] = useState(0);

  const latestOnCopied = useLatestRef(onVpanCopied);
  // Reading the ref at the moment of copying calls the callback of the latest render, without
  // subscribing anew for each new function.
  useEffect(() => onCardNumberCopied(() => latestOnCopied.current?.()), [latestOnCopied]);

  async function ask(makePath: (accountId: string) => string, failure: string) {
    setRequests((count) => count + 1);
    try {
      // Thrown inside the `try`, so that a missing ID is logged and counted down like a refusal by
      // the vault.
      if (!accountId) throw new Error('No account ID');
      const accessToken = (await getSession())?.token?.accessToken;
      if (!accessToken) throw new Error('No access token');
      const reveal = revealCardData(
        { accessToken, path: makePath(accountId), appVersion: getAppVersionNumber() },
        standInUrl(STAND_IN_PATHS.CARD_VAULT),
      );
      const { code } = await inTime(reveal, ONE_MIN_IN_MS);
      // An answer such as 404 becomes an error whose `status` is 404, which callers can tell from
      // a missing token or ID.
      if (code !== 200) {
        throw Object.assign(new Error(`The card vault answered ${code}`), { status: code });
      }
      // Reached only after a 200, so a failed reveal can be tried again.
      hasRevealed.current = true;
      return { code };
    } catch (error) {
      logger.error(failure, { error });
      throw error;
    } finally {
      setRequests((count) => count - 1);
    }
  }

  return {
    revealCardData: async (cardId: string) => {
      if (hasRevealed.current) return;
      await ask(
        (account) => makeCreditCardRevealDynamicVgsPath(account, cardId),
        'Error revealing card data',
      );
    },
    requestNewCardNumber: () => {
      // Whatever becomes of this, the number that is shown may be void.
      hasRevealed.current = false;
      return ask(
        makeCreditCardRequestNewCardNumberDynamicVgsPath,
        'Error requesting new card number',
      );
    },
    isLoading: requests > 0,
  };
}
