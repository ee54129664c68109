/** What the identity provider refused; screens tell the kinds apart by class. */
export class Auth0Error extends Error {
  override readonly name: string = 'Auth0Error';
}

/** A request the app shouldn't have sent like that, or an answer it doesn't know. */
export class Auth0ClientError extends Auth0Error {
  override readonly name = 'Auth0ClientError';
}

export class Auth0BlockedAccountError extends Auth0Error {
  override readonly name = 'Auth0BlockedAccountError';
}

export class Auth0MaxAttemptsError extends Auth0Error {
  override readonly name = 'Auth0MaxAttemptsError';
}

export class Auth0WrongEmailOrPasswordError extends Auth0Error {
  override readonly name = 'Auth0WrongEmailOrPasswordError';
}

export class Auth0WrongPhoneNumberOrCodeError extends Auth0Error {
  override readonly name = 'Auth0WrongPhoneNumberOrCodeError';
}
