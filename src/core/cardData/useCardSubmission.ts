import { useState } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useHoldPage } from '@/core/loader/useHoldPage';
import { PollingError } from '@/core/polling/PollingError';
import { getSession } from '@/core/session/getSession';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { explainCardFailure, type VaultSubmission } from './sendThroughVault';
import { useVgsSubmitData } from './VGSProvider';
import type { VgsService } from './vgsService';

type Options = {
  service: VgsService;
  /** What the new card joins, as it is called to the customer: "your cards". */
  thing: string;
  product: ProductName;
  /** The screen before holds the fields, and has loaded their form. */
  sendsCardOfScreenBefore?: boolean;
  onFailure: (error: unknown) => void;
};

/** Sends the card that was typed on a screen, one press at a time, and says why it wasn't added. */
export function useCardSubmission(options: Options) {
  const { service, thing, product, sendsCardOfScreenBefore = false, onFailure } = options;
  const dispatch = useAppDispatch();
  const { submit } = useVgsSubmitData({ service, autoInit: !sendsCardOfScreenBefore });
  const [isSending, setIsSending] = useState(false);
  const runAlone = useOneAtATime();
  useHoldPage(isSending);

  /** `add` has a command hand the card to the vault, and goes on from there. */
  const send = (path: string, body: object, add: (submit: VaultSubmission) => Promise<unknown>) =>
    runAlone(async () => {
      setIsSending(true);
      try {
        const session = await getSession();
        // No card data leaves the device for somebody who isn't signed in.
        if (!session) throw new Error('There is no session to add a card with');
        await add(() => submit(path, session.token.accessToken, body));
      } catch (error) {
        // The customer has left while the app waited for the card.
        if (error instanceof PollingError && error.type === 'UNINITIALIZED') return;
        onFailure(error);
        const explanation = explainCardFailure(error, thing);
        dispatch(showErrorModal({ ...explanation, buttonText: templateTs1('close'), product }));
      } finally {
        setIsSending(false);
      }
    });
  return { send, isSending };
}
