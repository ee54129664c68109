import { formatContactPhoneForApi, isPhoneNumberFromUSA } from '@/core/format/phone';
import { useFindVantuToVantuUserQuery } from '@/domain/vantuToVantu/vantuToVantuContactsApi';

const USER_NAME = /^@?(\w[\w.-]*)$/;

/** What the back end is asked; nothing for a text that is neither a user name nor a number. */
const toSearch = (text: string) =>
  isPhoneNumberFromUSA(text)
    ? formatContactPhoneForApi(text)
    : USER_NAME.exec(text)?.[1]?.toLowerCase();

/** Looks among all app users. The answer to an earlier text never stands for this one. */
export function useGlobalUserSearch(userId: string, text: string) {
  const search = toSearch(text) ?? '';
  const { currentData, isFetching, isError, refetch } = useFindVantuToVantuUserQuery(
    { userId, search },
    { skip: !search },
  );
  return { user: currentData ?? undefined, isFetching, isError, refetch };
}
