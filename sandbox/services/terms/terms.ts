import { TC_BASE_URL } from '../../../src/core/api/constants/generalConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { type latestDocuments, latestDocumentsOf } from './documents.ts';

type TermsDocument = (typeof latestDocuments)[number] & { path: string };

export const terms: Service = {
  at: `${STAND_IN_PATHS.ZARROW}/${TC_BASE_URL}`,
  routes: [
    get<TermsDocument[]>('/v2/users/:userId/documents', ({ customer, query, headers }) => {
      const legal = `http://${headers.get('host')}${STAND_IN_PATHS.WEBSITES}/vantu.example/legal`;
      return latestDocumentsOf(customer).flatMap((latest) => {
        const versions = Array.from({ length: latest.version }, (_, index) => index + 1);
        return (query.all_versions === 'true' ? versions : versions.slice(-1)).map((version) => ({
          ...latest,
          version,
          path: `${legal}/${latest.name.toLowerCase()}/${version}`,
        }));
      });
    }),
  ],
};
