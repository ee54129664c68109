/** The root of the failures that flows report themselves. */
export class BaseError extends Error {
  override readonly name: string = 'BaseError';
  readonly stackTrace: string;

  constructor({ message }: { message: string }) {
    super(message);
    this.stackTrace = this.stack ?? '';
  }
}
