import type { BaseQueryApi, FetchBaseQueryError } from '@reduxjs/toolkit/query/react';
import { readMember } from '@/core/api/apiErrorPredicates';
import { type ApiStore, type CommandRules, sendCommand } from '@/core/api/baseQuery/commands';
import { explainFailure } from '@/core/api/explainFailure';
import type { Tags } from '@/core/store/readAnew';
import { readCardId, readRefusal } from './readVaultAnswer';

/** Hands the request to the vault, and tells what the back end answered, or rejects. */
export type VaultSubmission = () => Promise<{ code: number; body?: unknown; error?: object }>;

/**
 * Sends a command to which the vault adds card data, which the app never holds. It ends as any other
 * command does.
 */
export const sendThroughVault = (rules: CommandRules, api: BaseQueryApi, submit: VaultSubmission) =>
  sendCommand({ url: '', ...rules }, api, async () => {
    try {
      const { code, body, error } = await submit();
      return error ? { error: { status: code, data: error } } : { data: body ?? null };
    } catch (error) {
      const status = readMember(error, 'status') ?? 'FETCH_ERROR';
      return { error: { status, error: String(error) } as FetchBaseQueryError };
    }
  });

type CardList = {
  touches: Tags;
  /** The ids of the cards that are there now, asked of the back end anew. */
  readIds: (store: ApiStore) => Promise<string[]>;
};

/**
 * Adds the card that was typed, and gives its id. The list is given a moment to have it, and tells the id where no answer
 * did.
 */
export async function addCardThroughVault(
  { touches, readIds }: CardList,
  api: BaseQueryApi,
  submit: VaultSubmission,
) {
  const store = api as ApiStore;
  const held = await readIds(store).catch(() => undefined);
  let id: string | undefined;
  const result = await sendThroughVault(
    {
      touches,
      async isDone() {
        const ids = await readIds(store);
        const card_id = ids.find((one) => (id ? one === id : held && !held.includes(one)));
        return card_id !== undefined && { reply: { card_id } };
      },
    },
    api,
    async () => {
      const reply = await submit();
      id = readCardId(reply.body);
      return reply;
    },
  );
  if (result.error) return { error: result.error };
  const data = id ?? readMember(result.data, 'card_id');
  if (typeof data === 'string') return { data };
  return { error: { status: 'CUSTOM_ERROR', error: 'Nobody knows the new card' } as const };
}

/** What is said of a card that wasn't added. */
export const explainCardFailure = (error: unknown, thing: string) =>
  explainFailure(error, thing, readRefusal(readMember(error, 'data')));
