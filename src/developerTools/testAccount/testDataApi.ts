import type { WithSlice } from '@reduxjs/toolkit';
import { createApi } from '@reduxjs/toolkit/query/react';
import { baseQueryWithErrorHandling } from '@/core/api/baseQuery/baseQueryWithErrorHandling';
import { SKIP_AUTH_HEADER } from '@/core/api/constants/headers';
import { standInUrl } from '@/core/settings/environment';
import { forTesters } from '@/core/settings/settings';
import { joinApiFamily } from '@/core/store/createStore';
import {
  type AchPaycheck,
  type NewChecklist,
  type NewOnboardedTestUser,
  type NewTestUser,
  type PinDebitPurchase,
  TEST_DATA_PATH,
  type TestUser,
} from './endpoints';

/** Gives test accounts what would otherwise take a bank, a store or an employer. */
export const qaLambdaApi = createApi({
  reducerPath: 'qaLambdaApi',
  baseQuery: baseQueryWithErrorHandling(
    standInUrl(TEST_DATA_PATH) ?? forTesters.TEST_DATA_API_URL ?? '',
  ),
  endpoints: (build) => ({
    createTestUser: build.mutation<TestUser, NewTestUser>({
      query: (body) => ({
        url: '/user',
        method: 'POST',
        body,
        headers: { [SKIP_AUTH_HEADER]: 'true' },
      }),
    }),
    createTestUserV2: build.mutation<TestUser, NewOnboardedTestUser>({
      query: (body) => ({
        url: '/user/v2/onboarding',
        method: 'POST',
        body,
        headers: { [SKIP_AUTH_HEADER]: 'true' },
      }),
    }),
    generateACHPaycheck: build.mutation<unknown, AchPaycheck>({
      query: (body) => ({
        url: '/finxact/rpc/ach',
        method: 'POST',
        body,
        headers: { [SKIP_AUTH_HEADER]: 'true' },
      }),
    }),
    pinDebitTransaction: build.mutation<unknown, PinDebitPurchase>({
      query: (body) => ({ url: '/finxact/rpc/pinDebitCardTransaction', method: 'POST', body }),
    }),
    createChecklist: build.mutation<unknown, NewChecklist>({
      query: (body) => ({ url: '/banking/create-checklist', method: 'POST', body }),
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const {
  useCreateTestUserMutation,
  useCreateTestUserV2Mutation,
  useGenerateACHPaycheckMutation,
  usePinDebitTransactionMutation,
  useCreateChecklistMutation,
} = qaLambdaApi;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof qaLambdaApi> {}
}

joinApiFamily(qaLambdaApi);
