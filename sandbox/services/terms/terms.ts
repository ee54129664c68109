import { TC_BASE_URL } from '../../../src/core/api/constants/generalConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

type TermsDocument = { name: string; version: number; display_name: string; path: string };

/** The latest version of each; the earlier ones are listed with them. */
const latest: Omit<TermsDocument, 'path'>[] = [
  { name: 'ESIGN_DISCLOSURE_AND_CONSENT', version: 3, display_name: 'E-Sign Consent' },
  { name: 'TERMS_OF_SERVICE', version: 2, display_name: 'Terms of Service' },
  { name: 'PRIVACY_NOTICE', version: 2, display_name: 'Privacy Notice' },
  { name: 'DEPOSIT_AGREEMENT', version: 2, display_name: 'Deposit Account Agreement' },
  { name: 'CREDIT_REPORT_AUTHORIZATION', version: 2, display_name: 'Credit Report Authorization' },
  { name: 'ECBSV_CONSENT', version: 1, display_name: 'Social Security Verification Consent' },
  { name: 'LOAN_AUTO_PAY_AGREEMENT_HTML', version: 1, display_name: 'Autopay Agreement' },
];

const withVersion = (document: (typeof latest)[number], version: number): TermsDocument => ({
  ...document,
  version,
  path: `https://vantu.example/legal/${document.name.toLowerCase()}/${version}`,
});

export const terms: Service = {
  at: `${STAND_IN_PATHS.ZARROW}/${TC_BASE_URL}`,
  routes: [
    get<TermsDocument[]>('/v2/users/:userId/documents', ({ query }) =>
      latest.flatMap((document) =>
        query.all_versions === 'true'
          ? Array.from({ length: document.version }, (_, index) => withVersion(document, index + 1))
          : [withVersion(document, document.version)],
      ),
    ),
  ],
};
