/** Someone who uses the app too, as the back end tells of them. */
export type VantuContact = {
  is_vantu_user: true;
  /** Money and QR codes go by it. */
  username: string;
  first_name: string;
  last_name: string;
  /** Shown before the last name. */
  preferred_name: string;
  /** "+1" and ten digits; only of people whose number the customer has. */
  phone_number?: string;
  monogram_color_name?: string | null;
  /** Only of people with whom money was exchanged. */
  last_transacted_datetime?: string | null;
  has_recently_registered?: boolean;
};

/** A contact of the phone who doesn't use the app, and is paid by phone number. */
export type NonVantuContact = {
  is_vantu_user: false;
  record_id: string;
  first_name: string;
  last_name: string;
  display_name: string;
  /** As typed on the phone. */
  phone_numbers: { label: string; number: string }[];
};

export type DirectoryItem = VantuContact | NonVantuContact;
