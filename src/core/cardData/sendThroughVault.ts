import type { BaseQueryApi, FetchBaseQueryError } from '@reduxjs/toolkit/query/react';
import { readMember } from '@/core/api/apiErrorPredicates';
import { type CommandRules, sendCommand } from '@/core/api/baseQuery/commands';

/** Hands the request to the vault, and tells what the back end answered, or rejects. */
export type VaultSubmission = () => Promise<{ code: number; body?: unknown; error?: unknown }>;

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
