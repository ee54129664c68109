import { HALDEN_CREWLINE_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import {
  ADVANCE_ELIGIBILITY_CACHE_TAG,
  vantuCrewlineApi,
} from '@/core/api/families/vantuCrewlineApi';
import { dollarsToPennies, penniesToDollars } from '@/core/format/currency';
import {
  ADVANCING_PATHS,
  type CreateAdvanceRequest,
  type FennixAdvanceEligibility,
  type FennixAdvanceEligibilityReply,
} from './endpoints';

/** Advances on pay already earned, as the workplace service makes them. The screens tell of failures. */
export const vantuCrewlineFennixApi = vantuCrewlineApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    advanceEligibility: build.query<FennixAdvanceEligibility, void>({
      query: () => ADVANCING_PATHS.ELIGIBILITY,
      transformResponse: transformAdvanceEligibilityResponse,
      providesTags: [ADVANCE_ELIGIBILITY_CACHE_TAG, HALDEN_CREWLINE_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
    createAdvance: build.mutation<unknown, CreateAdvanceRequest>({
      query: (request) => ({
        url: ADVANCING_PATHS.CREATE,
        method: 'POST',
        body: transformCreateAdvanceRequest(request),
      }),
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useAdvanceEligibilityQuery } = vantuCrewlineFennixApi;

export function transformAdvanceEligibilityResponse(
  reply: FennixAdvanceEligibilityReply | null,
): FennixAdvanceEligibility {
  const { advanceInterval, advancingEligibilityStatus, ...rest } = reply ?? {};
  const dollars = (cents: number | null | undefined) => penniesToDollars(cents ?? 0);
  return {
    advanceInterval: advanceInterval ?? 'PAY_PERIOD',
    advancingEligibilityStatus: advancingEligibilityStatus ?? 'UNDEFINED',
    advanceMinimum: dollars(rest.advanceMinimum),
    advanceMaximum: dollars(rest.advanceMaximum),
    advancedAmountDeposited: dollars(rest.advancedAmountDeposited),
    netPaySoFar: dollars(rest.netPaySoFar),
    minNetPay: dollars(rest.minNetPay),
    maxAdvanceablePercent: (rest.maxAdvanceablePercent ?? 0) / 100,
    advancesRemaining: rest.advancesRemaining ?? 0,
    totalAdvancesAllowed: rest.totalAdvancesAllowed ?? 0,
    unlimitedAdvances: rest.unlimitedAdvances ?? false,
    payDate: rest.payDate ?? '',
    advancePeriodEndDate: rest.advancePeriodEndDate ?? '',
    authorizationTerms: rest.authorizationTerms ?? [],
    advanceInfoDisclosure: rest.advanceInfoDisclosure ?? [''],
  };
}

export const transformCreateAdvanceRequest = (request: CreateAdvanceRequest) => ({
  ...request,
  amount: dollarsToPennies(request.amount),
});
