import { type ComponentType, createContext, useContext } from 'react';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { AppStore } from '@/core/store/createStore';

export type ContactToolkit = {
  /** A person's monogram. */
  ContactAvatar: ComponentType<{
    name?: string;
    lastName?: string;
    backgroundColor?: ColorKey;
    textColor?: ColorKey;
  }>;
  /** Reads the address book, and learns who in it uses the app. False when that failed. */
  syncDeviceContacts: (store: AppStore, options?: { isAutomatic?: boolean }) => Promise<boolean>;
};

const ContactTools = createContext<ContactToolkit | undefined>(undefined);

export const ContactToolsProvider = ContactTools;

/** How contacts are drawn and read wherever the customer meets them. */
export function useContactTools(): ContactToolkit {
  const tools = useContext(ContactTools);
  if (!tools) throw new Error('The stack for referring friends was made without its contacts');
  return tools;
}
