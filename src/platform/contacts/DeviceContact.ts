/** A contact as the phone's address book holds it. */
export type DeviceContact = {
  recordId: string;
  givenName: string;
  familyName: string;
  displayName?: string;
  phoneNumbers: { label: string; number: string }[];
};
