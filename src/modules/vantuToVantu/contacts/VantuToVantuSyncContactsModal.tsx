/*
 * Wraps SyncContactsPage as two modal screens that differ in their picture alone.
 */
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { FirstUseImage } from '../onboarding/PeopleIllustration';
import type { VantuToVantuRoutes } from '../routes';
import { SyncContactsPage } from './SyncContactsPage';

type Props = StaticScreenProps<VantuToVantuRoutes['VantuToVantuSyncContactsModal']>;

/** Syncs the contacts of a customer who pays people already, and leads back to the list. */
export function VantuToVantuSyncContactsModal({ route, picture }: Props & { picture?: ReactNode }) {
  // The sync takes time, and the customer may have left before it ends. Going back only while this
  // screen is focused keeps a late onDone from closing the screen that came after.
  const navigation = useNavigation();
  return (
    <SyncContactsPage
      picture={picture}
      completeExternalSendOnboarding={route.params.completeExternalSendOnboarding}
      onDone={() => navigation.isFocused() && navigation.goBack()}
      testID="vantu-to-vantu-sync-contacts-modal"
    />
  );
}

export const VantuToVantuSyncContactsModalV2 = ({ route }: Props) => (
  <VantuToVantuSyncContactsModal route={route} picture={<FirstUseImage />} />
);
