/** The applicant's details are incomplete, so nothing was asked. */
export class UnableToCheckDupeAccountV2Error extends Error {
  override readonly name = 'UnableToCheckDupeAccountV2Error';
  readonly missingItems: string[];

  constructor(message: string, missingItems: string[]) {
    super(message);
    this.missingItems = missingItems;
  }
}

/** The back end didn't say whether the applicant has an account. */
export class FailedToCheckDupeAccountError extends Error {
  override readonly name = 'FailedToCheckDupeAccountError';
}
