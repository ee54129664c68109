export type MailedCheckStep = {
  /** The step's title. */
  description?: string;
  /** Missing while the step is still ahead. */
  complete_date?: string;
  /** "GREEN_PATH" for the normal course, "RED_PATH" for a failure. */
  status_group?: string;
};

/** A paper check that the bank mails for the customer. */
export type MailedCheck = {
  estimated_arrival_date: string;
  check_timeline?: MailedCheckStep[];
  recipient: {
    name: string;
    address1?: string;
    city?: string;
    state?: string;
    postal_code?: string;
  };
  memo?: string;
};
