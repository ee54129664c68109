/** What to log of a failure of the attribution service, which may come as anything. */
export function parseBranchErrorMessage(error: unknown): string | undefined {
  if (error instanceof Error) return error.message;
  return typeof error === 'string' ? error : JSON.stringify(error);
}
