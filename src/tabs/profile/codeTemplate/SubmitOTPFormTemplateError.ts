/** Thrown by whoever takes the code, to say under the boxes what is wrong with it. */
export class SubmitOTPFormTemplateError extends Error {
  override readonly name = 'SubmitOTPFormTemplateError';
  readonly tooltipMessage: string;

  constructor(tooltipMessage = '') {
    super(tooltipMessage);
    this.tooltipMessage = tooltipMessage;
  }
}
