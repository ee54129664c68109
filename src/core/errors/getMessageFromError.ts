export const getMessageFromError = (error: unknown): string =>
  error instanceof Error ? error.message : '';
