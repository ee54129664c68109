export type ShareOptions = {
  /** Whether closing the share sheet counts as a failure, where the system tells of it. */
  failOnCancel: boolean;
};

export type ImageFile = { uri: string; name: string; mimeType: string };

/** Copied where there is no share sheet; dismissed when the customer closed it. */
export type SharedText = { isCopied: boolean; isDismissed: boolean };
