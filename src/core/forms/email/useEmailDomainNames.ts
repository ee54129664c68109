import { useMemo } from 'react';
import { useJsonFlag } from '@/core/flags/useJsonFlag';
import { useStringFlag } from '@/core/flags/useStringFlag';

/** The lists for `emailSchema`. They keep their identity, since a form builds its schema from them. */
export function useEmailDomainNames() {
  const topLevelDomains = useStringFlag('top-level-domains');
  const commonDomainNames = useJsonFlag('common-email-domain-names');
  const commonDomainNameTypos = useJsonFlag('common-email-domain-name-typos');
  return useMemo(
    () => ({
      topLevelDomains: topLevelDomains?.trim() ? topLevelDomains.split(',') : [],
      commonDomainNames: commonDomainNames ?? [],
      commonDomainNameTypos: commonDomainNameTypos ?? [],
    }),
    [topLevelDomains, commonDomainNames, commonDomainNameTypos],
  );
}
