import { BaseError } from './BaseError';
import type { ErrorType } from './ErrorType';

/** A failure found on the device: missing data, a wrong place to go. */
export class ClientError extends BaseError {
  override readonly name = 'ClientError';
  readonly type: ErrorType;

  constructor({ message, type }: { message: string; type: ErrorType }) {
    super({ message });
    this.type = type;
  }
}
