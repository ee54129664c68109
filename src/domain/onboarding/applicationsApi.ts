/*
 * Adds the queries for applications, leads, required terms and the partner bank to the shared
 * vantuApi. A reply for an application passes through toApplication before it is cached, and
 * onQueryStarted then copies the same result into the onboarding slice. The slice thus still has
 * the application after its unused cache entry is dropped. All queries but the one for the partner
 * bank turn the error modal off, so their callers have to deal with failures.
 */
import {
  ASKED_ONCE,
  DDA_PARTNER_BANK_CACHE_TAG,
  ONBOARDING_BASE_URL,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { readAddress } from '@/core/forms/address/getPreferredMailingAddress';
import {
  ApplicationStatus,
  type OnboardingApplication,
  type TermsReference,
} from '@/core/onboarding/OnboardingApplication';
import { updateApplication } from '@/core/onboarding/onboardingSlice';
import type { ProductType } from '@/core/products/productTypes';
import type { QuilletRecipient } from '@/domain/globalTransfer/endpoints';
import {
  type ApplicationLeadMetadata,
  type ApplicationReply,
  ONBOARDING_PATHS,
  type PartnerBankReply,
  type ValueProposition,
} from './endpoints';

type LeadArgument = { application_lead_id: string };

const at = (path: string) => `/${ONBOARDING_BASE_URL}${path}`;
/**
 * The id is encoded so that it stays one path segment: 'a/b' becomes 'a%2Fb' and can't lead to
 * another path.
 */
const ofLead = ({ application_lead_id }: LeadArgument, path: string) =>
  at(`${ONBOARDING_PATHS.APPLICATION_LEADS}/${encodeURIComponent(application_lead_id)}${path}`);

/**
 * DeniedWithTempCard needn't be listed, because toApplication turns it into Denied before it looks
 * here.
 */
const DECIDED: ApplicationStatus[] = [ApplicationStatus.Approved, ApplicationStatus.Denied];

/**
 * A denial is one also for who keeps the card from a store. Once it is decided, nobody needs more of the tax
 * id than its last digits.
 */
function toApplication({ people = [], ...reply }: ApplicationReply): OnboardingApplication {
  // The status is settled first, as the tax id depends on it: a reply with DeniedWithTempCard and
  // '123456789' comes out as Denied with '6789'. A reply without people gives an empty list, so
  // readers can take the first person without a check for the list itself.
  const isDenied = reply.status === ApplicationStatus.DeniedWithTempCard;
  const status = isDenied ? ApplicationStatus.Denied : reply.status;
  // The spread has to come first, or the reply's own status would overwrite the one settled above.
  return {
    ...reply,
    status,
    people: people.map((person) => ({
      ...person,
      address: readAddress(person.address),
      mailing_address: readAddress(person.mailing_address),
      ssn: DECIDED.includes(status) ? person.ssn?.slice(-4) : person.ssn,
    })),
  };
}

/** Nothing until the desk has typed in who gets the money. */
type RecipientReply = { recipient?: QuilletRecipient };

/** Flows wait for these and say themselves what became of the wait. */
const QUIET = { showErrorModal: false };

/**
 * With overrideExisting off, an endpoint that is already defined under the same name is kept and
 * not replaced.
 */
export const applicationsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getApplication: build.query<OnboardingApplication, { application_id: string }>({
      query: ({ application_id }) =>
        at(`${ONBOARDING_PATHS.APPLICATIONS}/${encodeURIComponent(application_id)}`),
      transformResponse: toApplication,
      // The tax id goes with the pages that need it.
      keepUnusedDataFor: 0,
      extraOptions: QUIET,
      // The application in hand is the one that was read last.
      async onQueryStarted(_argument, { dispatch, queryFulfilled }) {
        // queryFulfilled rejects when the request fails. Catching that avoids an unhandled
        // rejection and leaves the application in the slice as it was; the query itself still
        // reports its error.
        const reply = await queryFulfilled.catch(() => undefined);
        if (reply) dispatch(updateApplication(reply.data));
      },
      providesTags: ASKED_ONCE,
    }),
    getOnboardingValuePropByPartner: build.query<
      ValueProposition,
      { key: string; context?: string; channel?: string }
    >({
      query: ({ key, context, channel }) => ({
        url: at(ONBOARDING_PATHS.VALUE_PROPOSITION),
        params: { partner: key, context, channel },
      }),
      extraOptions: QUIET,
      providesTags: ASKED_ONCE,
    }),
    getApplicationLeadId: build.query<{ application_lead_id?: string }, { consent_id: string }>({
      query: (params) => ({ url: at(ONBOARDING_PATHS.APPLICATION_LEAD_ID), params }),
      extraOptions: QUIET,
      providesTags: ASKED_ONCE,
    }),
    getApplicationLeadMetadata: build.query<ApplicationLeadMetadata, LeadArgument>({
      query: (lead) => ofLead(lead, ONBOARDING_PATHS.METADATA),
      extraOptions: QUIET,
      providesTags: ASKED_ONCE,
    }),
    getGlobalTransferRecipientInfo: build.query<RecipientReply, LeadArgument>({
      query: (lead) => ofLead(lead, ONBOARDING_PATHS.RECIPIENT),
      // The record may come by itself, and has a member of the same name.
      transformResponse(reply: RecipientReply | QuilletRecipient | null): RecipientReply {
        // Without a destination_country_code the reply is taken as already wrapped and kept as it
        // is, and null becomes an empty object, so callers can read recipient from either.
        if (!reply || !('destination_country_code' in reply)) return reply ?? {};
        // Here the reply is the record itself, and its own recipient member only tells whether it
        // is filled in. If so, the whole record is wrapped, not that member; if not, the result is
        // empty, as if nothing had been typed in yet.
        return reply.recipient ? { recipient: reply } : {};
      },
      extraOptions: QUIET,
      providesTags: ASKED_ONCE,
    }),
    getRequiredTermsAndConditions: build.query<
      { required_tcs: TermsReference[] },
      { user_id: string; product_type: ProductType; partner_bank?: string }
    >({
      query: (params) => ({ url: at(ONBOARDING_PATHS.REQUIRED_TERMS), params }),
      extraOptions: QUIET,
      providesTags: ASKED_ONCE,
    }),
    getDDAPartnerBank: build.query<PartnerBankReply, { user_id: string }>({
      // This one has its own cache tag, so it can be invalidated apart from the queries tagged
      // ASKED_ONCE, and it leaves the error modal at its default.
      query: (params) => ({ url: at(ONBOARDING_PATHS.PARTNER_BANK), params }),
      providesTags: [DDA_PARTNER_BANK_CACHE_TAG],
    }),
  }),
});

/**
 * The lazy hooks return a trigger and send nothing until it is called; the others ask as soon as a
 * component renders with them.
 */
export const {
  useGetApplicationQuery,
  useLazyGetApplicationQuery,
  useGetOnboardingValuePropByPartnerQuery,
  useGetApplicationLeadIdQuery,
  useGetApplicationLeadMetadataQuery,
  useGetGlobalTransferRecipientInfoQuery,
  useLazyGetRequiredTermsAndConditionsQuery,
  useLazyGetDDAPartnerBankQuery,
} = applicationsApi;
