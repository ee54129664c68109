import { TC_BASE_URL } from '../../../src/core/api/constants/generalConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { latestDocuments } from './documents.ts';

type TermsDocument = (typeof latestDocuments)[number] & { path: string };

const withVersion = (
  document: (typeof latestDocuments)[number],
  version: number,
): TermsDocument => ({
  ...document,
  version,
  path: `https://vantu.example/legal/${document.name.toLowerCase()}/${version}`,
});

export const terms: Service = {
  at: `${STAND_IN_PATHS.ZARROW}/${TC_BASE_URL}`,
  routes: [
    get<TermsDocument[]>('/v2/users/:userId/documents', ({ query }) =>
      latestDocuments.flatMap((document) =>
        query.all_versions === 'true'
          ? Array.from({ length: document.version }, (_, index) => withVersion(document, index + 1))
          : [withVersion(document, document.version)],
      ),
    ),
  ],
};
