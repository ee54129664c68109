import { createContext } from 'react';
import type { VgsFormField, VgsService } from './vgsService';

/** A form that a screen has loaded. */
export type CardForm = { readonly service: VgsService; isUsedUp: boolean };

export type VgsSubmitResult = {
  /** The reply's status. */
  code: number;
  requestId: string;
  /** What the back end answered. */
  body?: unknown;
  /** What it answered when it refused. */
  error?: { type?: string; displayTitle?: string; displayText?: string };
};

export type VGSCardForms = {
  /** The states of fields reach screens through the fields themselves. */
  fields: Record<string, never>;
  loadForm: (service: VgsService, formFields: VgsFormField[]) => CardForm;
  /** Without a form of the screen's own it takes the one loaded last. */
  submit: (
    path: string,
    accessToken: string,
    body: object,
    own?: CardForm,
  ) => Promise<VgsSubmitResult>;
};

function refuse(): never {
  throw new Error('Card data is only taken within the VGSProvider');
}

export const VGSContext = createContext<VGSCardForms>({
  fields: {},
  loadForm: refuse,
  submit: async () => refuse(),
});
