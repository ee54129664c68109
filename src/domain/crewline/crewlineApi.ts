import { ASKED_ONCE } from '@/core/api/constants/generalConstants';
import { HALDEN_CREWLINE_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { selectIsCrewlineUser } from '@/core/enrollments/enrollmentSelectors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { isProd, isStaging } from '@/core/settings/environment';
import { useAppSelector } from '@/core/store/hooks';
import {
  type AdvanceCreateBody,
  type AdvanceCreateReply,
  CREWLINE_BASE_URL,
  CREWLINE_PATHS,
  type CrewlineAdvanceEligibility,
  type CrewlineEarnings,
  type FennixDataReply,
} from './endpoints';

/** The workplace product, as the Halden services front it. Its screens tell of failures. */
const crewlineApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    /** Whether the service works. No screen asks yet. */
    healthControllerGetHealth: build.query<unknown, void>({
      query: () => `/${CREWLINE_BASE_URL}${CREWLINE_PATHS.HEALTH}`,
      providesTags: ASKED_ONCE,
      extraOptions: { showErrorModal: false },
    }),
    customerControllerGetAdvanceEligibility: build.query<CrewlineAdvanceEligibility | null, void>({
      query: () => `/${CREWLINE_BASE_URL}${CREWLINE_PATHS.ADVANCE_ELIGIBILITY}`,
      providesTags: [HALDEN_CREWLINE_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
    customerControllerGetEarnScreen: build.query<CrewlineEarnings, void>({
      query: () => `/${CREWLINE_BASE_URL}${CREWLINE_PATHS.EARN}`,
      providesTags: [HALDEN_CREWLINE_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
    fennixControllerGetFennixData: build.query<FennixDataReply, void>({
      query: () => `/${CREWLINE_BASE_URL}${CREWLINE_PATHS.FENNIX}`,
      providesTags: [HALDEN_CREWLINE_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
    fennixControllerCreateFennixAdvance: build.mutation<AdvanceCreateReply, AdvanceCreateBody>({
      query: (body) => ({
        url: `/${CREWLINE_BASE_URL}${CREWLINE_PATHS.FENNIX}`,
        method: 'POST',
        body,
      }),
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const {
  useHealthControllerGetHealthQuery,
  useCustomerControllerGetAdvanceEligibilityQuery: useAdvanceEligibilityQuery,
  useCustomerControllerGetEarnScreenQuery: useEarningsQuery,
  useFennixControllerGetFennixDataQuery: useFennixDataQuery,
  useFennixControllerCreateFennixAdvanceMutation: useCreateFennixAdvanceMutation,
} = crewlineApi;

/** Only builds that customers don't have show the workplace product. */
export function useIsCrewlineInTamloEnabled({ skip = false }: { skip?: boolean } = {}): boolean {
  const isCrewlineUser = useAppSelector(selectIsCrewlineUser);
  const isOff = skip || isProd() || isStaging() || !isCrewlineUser;
  const isEnabled = useBooleanFlag('crewline-in-tamlo-enabled', { skip: isOff });
  return !isOff && isEnabled === true;
}
