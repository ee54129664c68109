/*
 * Adds the reads of the points ledger and the redemption options, and the requests that redeem
 * points, to the shared vantuHaldenApi. The reads provide one common tag, so invalidating it
 * refreshes whichever of them are in use. The automatic redemption request names that tag as what
 * it touches, and brings its own check, which reads the options again to see whether the setting
 * took hold.
 */
import { readNow } from '@/core/api/baseQuery/commands';
import { HALDEN_REWARDS_CAMPAIGNS_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { fillIn } from '@/core/api/fillIn';
import { pageAfter } from '@/core/api/pageAfter';
import {
  type AutoRedemption,
  type CreditCardRedemption,
  POINTS_BASE_URL,
  POINTS_PATHS,
  type PocketRedemption,
  type PointsLedgerEntriesPage,
  type PointsLedgerEntry,
  type RedemptionOptions,
} from './endpoints';

/**
 * Sent as the limit of each request. The end of the list is told by the cursor, not by a short
 * page.
 */
const PAGE_SIZE = 10;

const urlOf = (path: string) => `/${POINTS_BASE_URL}${path}`;

/** What was earned and redeemed shows in the balance too, so all of it is read anew together. */
const tags = [HALDEN_REWARDS_CAMPAIGNS_TAG] as const;
/** The screens say themselves what went wrong. */
const extraOptions = { showErrorModal: false };

export const pointsLedgerApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getPointsLedgerEntries: build.infiniteQuery<
      PointsLedgerEntriesPage,
      { userId: string },
      string | undefined
    >({
      infiniteQueryOptions: {
        initialPageParam: undefined,
        getNextPageParam: pageAfter(({ next_cursor }) => next_cursor),
        // Read anew, the list begins with its first page again, where new entries are.
        refetchCachedPages: false,
      },
      // The cursor is undefined for the first page, and after that the next_cursor of the page
      // before.
      query: ({ queryArg: { userId }, pageParam: cursor }) => ({
        url: urlOf(POINTS_PATHS.LEDGER_ENTRIES),
        params: { user_id: userId, limit: PAGE_SIZE, cursor },
      }),
      transformResponse: fillIn<PointsLedgerEntriesPage>({ entries: [] }),
      providesTags: tags,
      extraOptions,
    }),
    getPointsLedgerEntry: build.query<PointsLedgerEntry, { entryId: string }>({
      // Encoding keeps an id within one path segment, so 'a/b' becomes 'a%2Fb'. It also turns '$'
      // into '%24', which replace could otherwise read as a pattern.
      query: ({ entryId }) =>
        urlOf(POINTS_PATHS.LEDGER_ENTRY).replace(':entryId', encodeURIComponent(entryId)),
      extraOptions,
      providesTags: tags,
    }),
    getRedemptionOptions: build.query<RedemptionOptions, void>({
      query: () => urlOf(POINTS_PATHS.REDEMPTION_OPTIONS),
      providesTags: tags,
      extraOptions,
    }),

    redeemPoints: build.mutation<void, PocketRedemption>({
      query: (body) => ({ url: urlOf(POINTS_PATHS.REDEEM_TO_POCKET), method: 'POST', body }),
      extraOptions,
    }),
    redeemPointsCreditCard: build.mutation<void, CreditCardRedemption>({
      query: (body) => ({ url: urlOf(POINTS_PATHS.REDEEM_TO_CREDIT_CARD), method: 'POST', body }),
      extraOptions,
    }),
    autoRedeemPoints: build.mutation<void, AutoRedemption>({
      query: (body) => ({
        url: urlOf(POINTS_PATHS.AUTO_REDEMPTION),
        method: 'PUT',
        body,
        touches: tags,
        // Switching off is done once is_enabled reads false, whatever the pocket. Switching on
        // needs the pocket to match too: asked for 'p1', an answer with 'p2' isn't done, and one
        // without a pocket_id is done only if hasYes.
        isDone: async (store, hasYes): Promise<boolean> => {
          // Looked up when the check runs, because pointsLedgerApi isn't assigned yet while its
          // endpoints are being built.
          const { getRedemptionOptions } = pointsLedgerApi.endpoints;
          const { auto_redemption } = await readNow(store, getRedemptionOptions, undefined);
          return (
            auto_redemption.is_enabled === body.is_enabled &&
            (!body.is_enabled ||
              auto_redemption.pocket_id === body.pocket_id ||
              // Not every back end tells where the money goes.
              (hasYes && auto_redemption.pocket_id === undefined))
          );
        },
      }),
    }),
  }),
});

export const {
  useGetPointsLedgerEntriesInfiniteQuery,
  useGetPointsLedgerEntryQuery,
  useGetRedemptionOptionsQuery,
  useAutoRedeemPointsMutation,
} = pointsLedgerApi;
