import { NO_EMAIL_APPS } from './noEmailApps';

/** A page can't tell where its reader gets their e-mail. */
export const openInbox = async (): Promise<void> => {
  throw new Error(NO_EMAIL_APPS);
};
