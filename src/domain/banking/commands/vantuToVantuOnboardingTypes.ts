type Customer = { user_id: string };

/** Commands that get a customer ready to pay people, by their `command_name`. All may be repeated. */
export type VantuToVantuOnboardingCommands = {
  /** The user name follows a moment later. */
  VANTU_TO_VANTU_COMPLETE_ONBOARDING(customer: Customer): void;
  /** The customer was told that people outside the app get a text in their name. */
  VANTU_TO_VANTU_COMPLETE_EXTERNAL_SEND_ONBOARDING(customer: Customer): void;
  /** Replaces the numbers of the last sync. Each is "+1" and ten digits. */
  VANTU_TO_VANTU_SYNC_CONTACTS(addressBook: Customer & { phone_numbers: string[] }): void;
};
