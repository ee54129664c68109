import { HALDEN_CREWLINE_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { vantuCrewlineApi } from '@/core/api/families/vantuCrewlineApi';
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
      providesTags: [HALDEN_CREWLINE_CACHE_TAG],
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
  const given = reply ?? {};
  const dollars = (cents: number | null | undefined) => penniesToDollars(cents ?? 0);
  return {
    advanceInterval: given.advanceInterval ?? 'PAY_PERIOD',
    advancingEligibilityStatus: given.advancingEligibilityStatus ?? 'UNDEFINED',
    advanceMinimum: dollars(given.advanceMinimum),
    advanceMaximum: dollars(given.advanceMaximum),
    advancedAmountDeposited: dollars(given.advancedAmountDeposited),
    netPaySoFar: dollars(given.netPaySoFar),
    minNetPay: dollars(given.minNetPay),
    maxAdvanceablePercent: (given.maxAdvanceablePercent ?? 0) / 100,
    advancesRemaining: given.advancesRemaining ?? 0,
    totalAdvancesAllowed: given.totalAdvancesAllowed ?? 0,
    unlimitedAdvances: given.unlimitedAdvances ?? false,
    payDate: given.payDate ?? '',
    advancePeriodEndDate: given.advancePeriodEndDate ?? '',
    authorizationTerms: given.authorizationTerms ?? [],
    advanceInfoDisclosure: given.advanceInfoDisclosure ?? [''],
  };
}

export const transformCreateAdvanceRequest = (request: CreateAdvanceRequest) => ({
  ...request,
  amount: dollarsToPennies(request.amount),
});
