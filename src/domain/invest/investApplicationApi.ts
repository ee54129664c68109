import { createSlice, isAnyOf, type WithSlice } from '@reduxjs/toolkit';
import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { ASKED_ONCE } from '@/core/api/constants/generalConstants';
import { INVEST_HALDEN_BASE_URL } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { forgetIfDeclined } from '@/core/enrollments/productsToCome';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { RootState } from '@/core/store/rootReducer';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type CitizenshipCountriesReply,
  type InvestApplication,
  type InvestApplicationReply,
  type InvestApplicationSubmission,
  type InvestApplicationUpdate,
  INVEST_APPLICATION_PATHS as PATHS,
} from './endpoints';
import './strings';

const urlOf = (path: string, id = '') =>
  `/${INVEST_HALDEN_BASE_URL}${path.replace(':applicationId', encodeURIComponent(id))}`;

const extraOptions = { showErrorModal: true, errorModalProduct: 'Invest' } as const;
const thing = () => templateTs1('commandThingInvestApplication');

const read = (store: ApiStore, applicationId: string): Promise<InvestApplicationReply> =>
  readNow(store, investApplicationApi.endpoints.getApplicationSubmitStatus, { applicationId });

/** The states of an application that has gone out. */
const SENT = ['PENDING', 'APPROVED', 'DECLINED'];

/** How a customer opens a brokerage account. Each command answers with the application as it is then. */
export const investApplicationApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getCitizenshipCountries: build.query<CitizenshipCountriesReply, void>({
      query: () => urlOf(PATHS.CITIZENSHIP_COUNTRIES),
      extraOptions: { showErrorModal: false },
      providesTags: ASKED_ONCE,
    }),
    getApplicationSubmitStatus: build.query<InvestApplicationReply, { applicationId: string }>({
      query: ({ applicationId }) => urlOf(PATHS.APPLICATION, applicationId),
      extraOptions: { showErrorModal: false },
      onQueryStarted: forgetIfDeclined('vantu_invest', ({ application }) => application?.state),
      providesTags: ASKED_ONCE,
    }),
    /** Whoever has begun one gets that, so it can be asked for again. */
    createApplication: build.mutation<InvestApplicationReply, void>({
      query: () => ({ url: urlOf(PATHS.APPLICATIONS), method: 'POST', thing }),
      extraOptions,
    }),
    updateInvestApplicationData: build.mutation<
      InvestApplicationReply,
      { data: InvestApplicationUpdate }
    >({
      query: ({ data }) => ({
        url: urlOf(PATHS.APPLICATION, data.applicationId),
        method: 'PATCH',
        body: data,
        thing,
        async isDone(store) {
          const { applicationId, is_pii_certified, tax_id: _, ...answers } = data;
          const reply = await read(store, applicationId);
          const { application } = reply;
          if (!application) return false;
          if (is_pii_certified && application.is_pii_certification_required) return false;
          const isKept = Object.entries(answers).every(
            ([name, answer]) =>
              JSON.stringify(application[name as keyof typeof answers]) === JSON.stringify(answer),
          );
          return isKept && { reply };
        },
      }),
      extraOptions,
    }),
    submitInvestApplicationData: build.mutation<
      InvestApplicationReply,
      InvestApplicationSubmission
    >({
      query: (body) => ({
        url: urlOf(PATHS.SUBMISSION, body.applicationId),
        method: 'PATCH',
        body,
        thing,
        opens: () => ({ product: 'vantu_invest' }),
        async isDone(store) {
          const reply = await read(store, body.applicationId);
          return SENT.includes(reply.application?.state ?? '') && { reply };
        },
      }),
      extraOptions,
    }),
  }),
});

export const {
  useGetCitizenshipCountriesQuery,
  useGetApplicationSubmitStatusQuery,
  useCreateApplicationMutation,
  useUpdateInvestApplicationDataMutation,
  useSubmitInvestApplicationDataMutation,
} = investApplicationApi;

const NO_APPLICATION: InvestApplication = {
  user_id: '',
  application_id: '',
  created_date: '',
  expiry_date: '',
  state: '',
  tcs: [],
  required_data: [],
  is_pii_certification_required: false,
};

const { createApplication, updateInvestApplicationData, submitInvestApplicationData } =
  investApplicationApi.endpoints;

/** The application as the back end has last answered with it. */
const investCrossSellSlice = createSlice({
  name: 'investCrossSell',
  initialState: { investApplication: NO_APPLICATION },
  reducers: {},
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => ({ investApplication: NO_APPLICATION }));
    builder.addMatcher(
      isAnyOf(
        createApplication.matchFulfilled,
        updateInvestApplicationData.matchFulfilled,
        submitInvestApplicationData.matchFulfilled,
      ),
      (state, { payload }) => {
        if (payload.application) state.investApplication = payload.application;
      },
    );
  },
});

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof investCrossSellSlice> {}
}

joinSlice(investCrossSellSlice);

export const selectInvestApplicationData = (state: RootState): InvestApplication =>
  state.investCrossSell.investApplication;
