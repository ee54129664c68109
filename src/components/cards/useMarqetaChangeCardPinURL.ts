import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  useGetBankingCardsMarqetaOneTimeUseTokenQuery,
  useGetBankingCardsQuery,
} from '@/domain/banking/bankingCardsApi';
import { type BankingDebitCard, CardState } from '@/domain/banking/debitCards';
import { isWeb } from '@/platform/os';

const ANEW = { refetchOnMountOrArgChange: true };

type PinPage = [url: string | undefined, isLoading: boolean, retry: () => void];

/**
 * The address at which the customer chooses the PIN of this card, which the hook loads; it opens once.
 * There is none without a token, or a card that pays: the page could only fail.
 */
export function useMarqetaChangeCardPinURL(card: BankingDebitCard | undefined): PinPage {
  const args = { userId: useAppSelector(selectUserId) };
  const cards = useGetBankingCardsQuery(args, ANEW);
  const token = useGetBankingCardsMarqetaOneTimeUseTokenQuery(args, ANEW);
  const { backgroundSecondary } = useDesignTheme().colors;
  const url =
    card?.state === CardState.Active && token.data
      ? pinPageUrl({
          card_token: card.card_token,
          one_time_token: token.data.one_time_use_token,
          user_token: token.data.user_token,
          background_color: backgroundSecondary,
        })
      : undefined;
  const isLoading = url === undefined && (cards.isFetching || token.isFetching);
  const retry = () => {
    void cards.refetch();
    void token.refetch();
  };
  return [url, isLoading, retry];
}

type Fields = Record<'card_token' | 'one_time_token' | 'user_token' | 'background_color', string>;

/** The phone opens our own page around the card processor's, a browser the processor's itself. */
function pinPageUrl({ card_token, one_time_token, user_token, background_color }: Fields): string {
  if (!isWeb()) {
    return withQuery(`${config.CARD_PAGES_URL}/${config.CARD_CLIENT_PIN_PATH}`, {
      card_token,
      one_time_token,
      user_token,
      background_color,
    });
  }
  return withQuery(`${config.CARD_WIDGETS_URL}/${config.CARD_CLIENT_PIN_WEB_PATH}`, {
    one_time_token,
    user_token,
    card_token,
    application_id: config.MARQETA_APP_ID,
    success_url: PIN_SUCCESS_URL,
    display_headers: 'true',
    background_color,
  });
}

/** Where the processor's page goes in a browser once the PIN is set; that page tells the app. */
export const PIN_SUCCESS_URL = `${config.CARD_PAGES_URL}/${config.CARD_CLIENT_PIN_SUCCESS_WEB_PATH}`;

/** Encodes the values: a colour begins with the sign at which an address ends. */
const withQuery = (address: string, fields: Record<string, string>) =>
  `${address}?${new URLSearchParams(fields)}`;
