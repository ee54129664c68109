import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { CREWLINE_BASE_URL, CREWLINE_PATHS, type CrewlineAdvanceEligibility } from './endpoints';

/** The workplace product, as the Halden services front it. */
export const crewlineApi = vantuHaldenApi
  .enhanceEndpoints({ addTagTypes: ['Health', 'Customer', 'Fennix'] })
  .injectEndpoints({
    overrideExisting: false,
    endpoints: (build) => ({
      customerControllerGetAdvanceEligibility: build.query<CrewlineAdvanceEligibility | null, void>(
        {
          query: () => `/${CREWLINE_BASE_URL}${CREWLINE_PATHS.ADVANCE_ELIGIBILITY}`,
          providesTags: ['Customer'],
          extraOptions: { showErrorModal: false },
        },
      ),
    }),
  });

export const { useCustomerControllerGetAdvanceEligibilityQuery: useAdvanceEligibilityQuery } =
  crewlineApi;
