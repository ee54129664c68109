import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useOpenLink } from '@/core/links/useOpenLink';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import { canNavigate, isAuthUsernameInVantuToVantuLink } from '../links/personLinks';

export type ScanVerdict = 'accepted' | 'own' | 'foreign';

/** Long enough to see that the code was taken. */
const PAUSE_MS = HALF_SEC_IN_MS / 2;

/** Opens the first code that can be paid, once, however often the camera reads it. */
export function useScannedCode(username?: string) {
  const navigation = useNavigation();
  // Left below the transfer, the scanner would read the same code again on the way back.
  const openLink = useOpenLink({ handleBeforeOpenInApp: navigation.goBack });
  const [refusal, setRefusal] = useState<ScanVerdict>();
  const [link, setLink] = useState<string>();

  useEffect(() => {
    if (!link) return;
    const timer = setTimeout(() => openLink(link), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [link, openLink]);

  return {
    verdict: link ? 'accepted' : refusal,
    onScan: (text: string) => {
      const verdict = judge(text, username);
      if (verdict === 'accepted') setLink((first) => first ?? text);
      else setRefusal(verdict);
    },
    forget: () => {
      setLink(undefined);
      setRefusal(undefined);
    },
  };
}

function judge(text: string, username?: string): ScanVerdict {
  if (!canNavigate(text)) return 'foreign';
  return isAuthUsernameInVantuToVantuLink(text, username) ? 'own' : 'accepted';
}
