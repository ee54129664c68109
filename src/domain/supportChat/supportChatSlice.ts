import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { RootState } from '@/core/store/rootReducer';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import type { ChatItem } from './ChatItem';
import type { ChatParticipant } from './endpoints';

export type ChatStatus =
  | 'not_connected'
  | 'connecting'
  /** Messages come and go. */
  | 'subscribed'
  | 're_connecting'
  /** The connection is gone; the chat isn't. */
  | 'closed'
  | 'ended';

/** Something that stands above the messages. */
export type ChatBanner = { header: string; subheader: string };

export type SupportChatState = {
  status: ChatStatus;
  /** The seat in the last chat that is over. The back end may hear of that later, and take it for open. */
  ended?: ChatParticipant;
  /** The one chat there is, whoever runs it. While it's held, every way into support leads to it. */
  participant?: ChatParticipant;
  /** Whom the chat was begun by, as far as that was known: nobody need be signed in for it. */
  userId?: string;
  /** The oldest first. */
  items: ChatItem[];
  isTypingLeft: boolean;
  /** What customers are told who wait for an agent of the card's issuer. */
  banner?: ChatBanner;
  /** The back end refuses the chat. */
  isHalted: boolean;
  /** Leads to older messages; absent once all are there. */
  nextPageToken?: string;
  isOnScreen: boolean;
  /** What a customer who is elsewhere in the app has yet to hear of. */
  news?: 'message' | 'ended';
};

const initialState: SupportChatState = {
  status: 'not_connected',
  items: [],
  isTypingLeft: false,
  isHalted: false,
  isOnScreen: false,
};

/** The chat with support, which goes on while its screen is closed. */
export const supportChatSlice = createSlice({
  name: 'supportChat',
  initialState,
  reducers: {
    chatChanged: (state, { payload }: PayloadAction<Partial<SupportChatState>>) => ({
      ...state,
      ...payload,
    }),
    /** The next start makes a new chat. */
    chatCleared: ({ isOnScreen, ended }) => ({ ...initialState, isOnScreen, ended }),
  },
  extraReducers: (builder) => {
    // Nobody who uses the device next may find the conversation.
    builder.addCase(customerLeft, () => initialState);
    builder.addCase(updateUserId, (state, { payload: userId }) =>
      userId && userId !== state.userId ? { ...initialState, isOnScreen: state.isOnScreen } : state,
    );
  },
});

export const { chatChanged, chatCleared } = supportChatSlice.actions;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof supportChatSlice> {}
}

joinSlice(supportChatSlice);

export const selectSupportChat = (state: RootState) => supportChatSlice.selectSlice(state);

/** Whether the chat is connected, or about to be. */
export const isChatActive = ({ status }: Pick<SupportChatState, 'status'>) =>
  status === 'connecting' || status === 'subscribed' || status === 're_connecting';

/** For what runs outside the screens. */
export const getChat = () => selectSupportChat(vantuStore.store.getState());
export const changeChat = (changed: Partial<SupportChatState>) =>
  vantuStore.store.dispatch(chatChanged(changed));
