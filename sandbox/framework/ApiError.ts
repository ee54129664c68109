/** Thrown by a handler to refuse a request with this status and body. */
export class ApiError extends Error {
  status: number;
  body: unknown;

  constructor(status: number, body: unknown) {
    super(`${status} ${JSON.stringify(body)}`);
    this.status = status;
    this.body = body;
  }
}

/** Most services name a failure by its type. */
export const typeError = (status: number, type: string, more: object = {}) =>
  new ApiError(status, { type, ...more });

/** Others name it as a key of the texts to display, with a code. */
export const displayDataError = (status: number, name: string, code: string) =>
  new ApiError(status, { data: { display_data: { [name]: { code } } } });

export const notFound = (type = 'NOT_FOUND') => typeError(404, type);
