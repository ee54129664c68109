import { useState } from 'react';
import { startPersona } from './startPersona';

/** Lets this device take part in an identity check that the back end has prepared. */
export type PersonaCredentials = { personaInquiryId: string; personaSessionToken: string };

type Options = {
  getPersonaCredentials?: () => Promise<PersonaCredentials | undefined>;
  /** The request for the credentials is running. */
  isLoadingCredentials?: boolean;
};

/** Runs identity checks for a screen that has, or can get, their credentials. */
export function usePersonaIdentityInquiry(options: Options = {}) {
  const { getPersonaCredentials, isLoadingCredentials = false } = options;
  const [isPersonaInquiryInProgress, setInProgress] = useState(false);

  /** Gives the check's status, or nothing when there are no credentials to start one with. */
  const startPersonaIdentityInquiry = async (
    given?: PersonaCredentials,
  ): Promise<string | undefined> => {
    const credentials = given ?? (await getPersonaCredentials?.());
    if (!credentials?.personaInquiryId || !credentials.personaSessionToken) return undefined;
    setInProgress(true);
    return startPersona({
      inquiryID: credentials.personaInquiryId,
      sessionToken: credentials.personaSessionToken,
    }).finally(() => setInProgress(false));
  };

  return {
    isPersonaInquiryInProgress,
    isLoading: isLoadingCredentials || isPersonaInquiryInProgress,
    startPersonaIdentityInquiry,
  };
}
