import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { CUSTOMER_SERVICE } from '../../../src/domain/disputes/endpoints.ts';
import { practicePage } from '../../framework/practicePage.ts';
import { openGet } from '../../framework/route.ts';

export const CUSTOMER_SERVICE_AT = `${STAND_IN_PATHS.ZARROW}/${CUSTOMER_SERVICE}`;
const PATH = '/dispute-documents';
const TITLE = 'Send us your documents';

/** At the address the app came by. */
export const documentsUrlOf = (headers: Headers) =>
  `http://${headers.get('host')}${CUSTOMER_SERVICE_AT}${PATH}`;

export const documentsPage = openGet(
  PATH,
  practicePage({
    title: TITLE,
    body: `<main><h1>${TITLE}</h1><p>We have your dispute. This is where the customer would add a receipt to it.</p></main>`,
    script: '',
  }),
);
