/*
 * Talks to the contact centre's chat service: opens connections, reads the transcript, sends
 * messages and events, and disconnects. Each endpoint only describes its request through `post`;
 * `sendToParticipantService` carries it out and repeats it once if the reply is lost. Importing
 * the module also joins the API to the store.
 */
import type { WithSlice } from '@reduxjs/toolkit';
import {
  type BaseQueryFn,
  createApi,
  type FetchArgs,
  type FetchBaseQueryError,
  fetchBaseQuery,
} from '@reduxjs/toolkit/query/react';
import { ASKED_ONCE } from '@/core/api/constants/generalConstants';
import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { isReplyLost } from '@/core/api/lostReply';
import { config } from '@/core/settings/config';
import { standInUrl } from '@/core/settings/environment';
import { joinApiFamily } from '@/core/store/createStore';
import { delay } from '@/core/time/delay';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { createUuid } from '@/platform/createUuid';
import { CHAT_TRANSCRIPT_RESULTS_PER_PAGE } from './constants';
import type { ChatConnection, TranscriptPage } from './endpoints';

const send = fetchBaseQuery({
  timeout: 15 * ONE_SEC_IN_MS,
  baseUrl: standInUrl(STAND_IN_PATHS.CHAT) ?? config.CHAT_PARTICIPANT_API_URL,
});

/**
 * Each request carries a token by which the service does its work once, so that one whose reply got lost
 * is simply sent again. The chat itself tells of failures.
 */
const sendToParticipantService: BaseQueryFn<FetchArgs, unknown, FetchBaseQueryError> = async (
  request,
  api,
  options,
) => {
  // Both attempts use the same request object, and so the same `ClientToken` where there is one.
  // With 15 seconds for each and one between them, a call takes about 31 seconds at most. The
  // second result is final, whatever it is.
  const result = await send(request, api, options);
  if (!isReplyLost(result.error) || api.signal.aborted) return result;
  await delay(ONE_SEC_IN_MS);
  return send(request, api, options);
};

/**
 * The bearer is the participant's token for opening a connection, and the connection token that
 * this yields for everything else.
 */
const post = (path: string, bearer: string, body: object): FetchArgs => ({
  url: `/participant/${path}`,
  method: 'POST',
  headers: { 'X-Amz-Bearer': bearer },
  body,
});

type Connected = { connectionToken: string };

/** The contact centre's service for those who take part in a chat. It knows nothing of our sessions. */
export const awsApi = createApi({
  reducerPath: 'awsConnectApi',
  baseQuery: sendToParticipantService,
  endpoints: (build) => ({
    startConnection: build.query<ChatConnection, { participantToken: string }>({
      query: ({ participantToken }) =>
        post('connection', participantToken, {
          ConnectParticipant: false,
          Type: ['WEBSOCKET', 'CONNECTION_CREDENTIALS'],
        }),
      providesTags: ASKED_ONCE,
    }),
    getTranscript: build.query<
      TranscriptPage,
      Connected & { nextPageToken?: string; scanDirection: 'BACKWARD' }
    >({
      // Without a `nextPageToken` the field is undefined and drops out of the JSON, which asks for
      // the first page.
      query: ({ connectionToken, nextPageToken, scanDirection }) =>
        post('transcript', connectionToken, {
          ScanDirection: scanDirection,
          MaxResults: CHAT_TRANSCRIPT_RESULTS_PER_PAGE,
          NextToken: nextPageToken,
        }),
      providesTags: ASKED_ONCE,
    }),
    sendEvent: build.mutation<unknown, Connected & { event: string }>({
      query: ({ event, connectionToken }) =>
        post('event', connectionToken, { ClientToken: createUuid(), ContentType: event }),
    }),
    /** The same `clientToken` says that it's the same message. */
    sendMessage: build.mutation<unknown, Connected & { message: string; clientToken?: string }>({
      // The default is a new id for each call, so whoever repeats a message in a separate call
      // must pass the earlier token to avoid sending it twice.
      query: ({ message, connectionToken, clientToken = createUuid() }) =>
        post('message', connectionToken, {
          ClientToken: clientToken,
          Content: message,
          ContentType: 'text/plain',
        }),
    }),
    disconnectChat: build.mutation<unknown, Connected>({
      query: ({ connectionToken }) =>
        post('disconnect', connectionToken, { ClientToken: createUuid() }),
    }),
  }),
});

/**
 * Affects types only: it tells the root state of this slice, which is added at run time by the
 * call below.
 */
declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof awsApi> {}
}

joinApiFamily(awsApi);
