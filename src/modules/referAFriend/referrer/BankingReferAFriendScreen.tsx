/*
 * Puts together the page for inviting friends: header, contact search or sync card, the list of
 * people, the footer and the sheet that leads to syncing contacts. useReferrerPage supplies the
 * state, and the list hands presses back to handlers from usePresses, which invite or navigate on.
 * While there are no contacts, a sync card takes the place of the search bar; its button opens the
 * sheet, and the sheet's button starts the sync. Loading, failure and a missing campaign each end
 * the render early.
 */
import { type NavigationProp, type RouteProp, useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { Layout } from 'vantu-ui/templates/Layout';
import { ProgramEnded } from '@/components/referral/ProgramEnded';
import { PermissionDeclinedModal } from '@/core/dialogs/PermissionDeclinedModal';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ReferralInvitation } from '@/domain/referAFriend/endpoints';
import type { NonVantuContact } from '@/domain/vantuToVantu/endpoints';
import type { ReferAFriendRoutes } from '../routes';
import { ContactSearchBar } from './ContactSearchBar';
import { ReferrerContacts } from './ReferrerContacts';
import {
  BankingReferAFriendContactsSheet,
  BankingReferAFriendFooter,
  BankingReferAFriendHeader,
  BankingReferAFriendSyncCard,
} from './referrerPieces';
import { useContactSync } from './useContactSync';
import { useInvite } from './useInvite';
import { useReferrerPage } from './useReferrerPage';
import './strings';

type Props = { route: RouteProp<ReferAFriendRoutes, 'BankingReferAFriendScreen'> };

const TEST_ID = 'refer-a-friend';

/** Where customers invite friends, and see what has come of it. */
export function BankingReferAFriendScreen({ route: { params } }: Props) {
  const page = useReferrerPage(params);
  const { syncContacts, declinedModal } = useContactSync();
  const sheet = useSheet();
  const { campaign } = page;
  const { pressContact, pressInvited } = usePresses(page, params);
  // The loader is driven from here, so the null returned while loading leaves the screen to it.
  // Like the other hooks it must run before the first return.
  useLoader({ isLoading: page.isLoading, variant: 'opaque' });

  if (page.isLoading) return null;
  if (page.hasFailed) {
    return (
      <Layout testID={TEST_ID}>
        <LoadFailedCard
          title={templateTs1('referrerPageFailed')}
          onRetry={page.getCode}
          testID={`${TEST_ID}-failed`}
        />
      </Layout>
    );
  }
  // Checked after loading and failure, so no campaign here means that the page came back without
  // one.
  if (!campaign) return <ProgramEnded />;
  const { campaign_content: content } = campaign;
  return (
    <Layout testID={TEST_ID}>
      <ReferrerContacts
        contactItems={page.rows}
        search={page.search}
        isMaxRewardsReached={page.isMaxRewardsReached}
        onContactPress={pressContact}
        onInvitedContactPress={pressInvited}
        header={
          <Box paddingBottom="s">
            <BankingReferAFriendHeader
              header={content.header}
              subheader={content.max_rewards_subheader}
              isMaxRewardsReached={page.isMaxRewardsReached}
              testID={`${TEST_ID}-header`}
            />
            {page.hasContacts ? (
              <ContactSearchBar
                placeholder={templateTs1('bankingReferAFriendSearchPlaceholder')}
                onChangeText={page.setSearch}
                testID={`${TEST_ID}-search`}
              />
            ) : (
              <BankingReferAFriendSyncCard
                onSyncPress={sheet.openSheet}
                testID={`${TEST_ID}-sync`}
              />
            )}
          </Box>
        }
        empty={page.hasContacts ? <NobodyToInvite isSearching={page.isSearching} /> : null}
        footer={<BankingReferAFriendFooter footerLink={content.terms_url} />}
        testID={`${TEST_ID}-people`}
      />
      <BankingReferAFriendContactsSheet
        actionSheetRef={sheet.actionSheetRef}
        onCTAPress={() => {
          // The sheet is told to close first, and the press doesn't wait for the sync to finish.
          sheet.closeSheet();
          void syncContacts();
        }}
        testID={`${TEST_ID}-contacts-sheet`}
      />
      <PermissionDeclinedModal {...declinedModal} />
    </Layout>
  );
}

/**
 * An empty list has two causes: a search that matched nobody, or contacts that hold nobody to
 * show. It is used only when there are contacts, as the sync card covers the other case.
 */
const NobodyToInvite = ({ isSearching }: { isSearching: boolean }) => (
  <Card variant="flat">
    <ListMessage
      title={templateTs1(
        isSearching ? 'bankingReferAFriendNobodyFoundTitle' : 'bankingReferAFriendNoContactsTitle',
      )}
      text={templateTs1(
        isSearching ? 'bankingReferAFriendNobodyFoundText' : 'bankingReferAFriendNoContactsText',
      )}
    />
  </Card>
);

/**
 * Taken from the hook's return type, so the handlers follow whatever the hook returns.
 */
type Page = ReturnType<typeof useReferrerPage>;

/** What pressing a person does: text them, ask which of their numbers, or tell how friends count. */
function usePresses(page: Page, params: Props['route']['params']) {
  const { navigate } = useNavigation<NavigationProp<ReferAFriendRoutes>>();
  const invite = useInvite(page.campaign, page.referralCode);
  return {
    pressContact(contact: NonVantuContact) {
      Keyboard.dismiss();
      const { display_name, phone_numbers } = contact;
      // A missing number falls back to an empty string, and another tells whether there is a
      // choice. With one number, say [A], the invitation goes out at once; with two, [A, B], the
      // selector opens.
      const [{ number = '' } = {}, another] = phone_numbers;
      if (!another) return invite({ name: display_name, phoneNumber: number });
      // Only the name and the numbers of the contact travel along, next to the params from which
      // the selector looks up the campaign.
      navigate('BankingReferAFriendPhoneSelector', {
        ...params,
        contact: { display_name, phone_numbers },
      });
    },
    pressInvited({ name, phone_numbers, rewards_status }: ReferralInvitation) {
      const [phoneNumber] = phone_numbers;
      // A reminder is an invitation to the same number again. It goes only to someone still at
      // INVITED while there is more to earn; with the maximum reached, another status or no number
      // on record, the press opens the details.
      const canBeReminded = rewards_status === 'INVITED' && !page.isMaxRewardsReached;
      if (phoneNumber && canBeReminded) invite({ name, phoneNumber });
      else navigate('BankingReferAFriendDetails', params);
    },
  };
}
