import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { getMessageFromError } from '@/core/errors/getMessageFromError';
import { baseLogger } from '@/core/logger/baseLogger';
import { standInUrl } from '@/core/settings/environment';
import type { AppDispatch } from '@/core/store/createStore';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { NO_EMAIL_APPS } from '@/platform/emailApp/noEmailApps';
import { openInbox } from '@/platform/emailApp/openInbox';
import './strings';

const logger = baseLogger.extend('OPEN_EMAIL_INBOX');

/** Makes the press that shows the customer's e-mail, or says that it can't. */
export const openEmailInbox =
  ({ dispatch }: { dispatch: AppDispatch }) =>
  async () => {
    const playedInbox = standInUrl('/sandbox');
    if (playedInbox) return openUrlInBrowser(playedInbox);
    try {
      await openInbox();
    } catch (error) {
      logger.error('Open email inbox error', { error });
      const isWithoutApp = getMessageFromError(error) === NO_EMAIL_APPS;
      dispatch(
        isWithoutApp
          ? showErrorModal({
              buttonText: templateTs1('ok'),
              headerText: templateTs1('openEmailAppButtonNoEmailAppMessageHeader'),
              subheaderText: templateTs1('openEmailAppButtonNoEmailAppMessageSubHeader'),
            })
          : showErrorModal(),
      );
    }
  };
