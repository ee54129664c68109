import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { selectLaunchDarklyUser } from '@/core/profile/profileSelectors';
import { isNonProdWithWiremockPort } from '@/core/settings/environment';
import { useAppSelector } from '@/core/store/hooks';
import { FlagClientContext } from './flagClient';
import { getIdentityContext } from './identityContext';

type FeatureFlagState = {
  /** True once the first answer of the flag service, or its failure, is in; it stays true. */
  ldFlagsInitialized: boolean;
};

export const FeatureFlagContext = createContext<FeatureFlagState>({ ldFlagsInitialized: false });

/** Keeps the flags those of whoever uses the app, and tells when the first ones are in. */
export function FeatureFlagProvider({ children }: PropsWithChildren) {
  const client = useContext(FlagClientContext);
  const user = useAppSelector(selectLaunchDarklyUser, shallowEqual);
  const [ldFlagsInitialized, setLdFlagsInitialized] = useState(false);

  useEffect(() => {
    let isLatest = true;
    getIdentityContext(user)
      .then((context) => (isLatest ? client.identify(context) : undefined))
      // Without an answer the app runs on the defaults, and what waits for the flags goes on.
      .catch(() => {})
      .finally(() => {
        if (isLatest) setLdFlagsInitialized(true);
      });
    if (isNonProdWithWiremockPort()) client.setConnectionMode('polling');
    return () => {
      isLatest = false;
    };
  }, [client, user]);

  useEffect(() => () => client.close(), [client]);

  return <FeatureFlagContext value={{ ldFlagsInitialized }}>{children}</FeatureFlagContext>;
}
