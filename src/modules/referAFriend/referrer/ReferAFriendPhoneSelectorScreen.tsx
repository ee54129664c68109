/*
 * Lists a contact's phone numbers and invites the one that is pressed. The contact arrives in the
 * route params, put there when someone with more than one number is pressed, while campaign and
 * referral code are looked up again from the same params.
 */
import { type RouteProp, useNavigation } from '@react-navigation/native';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { toSentenceCase } from '@/core/format/text';
import { templateTs1 } from '@/core/strings/templateTs1';
import { toShownPhoneNumber } from '@/domain/vantuToVantu/directory/phoneNumbers';
import type { ReferAFriendRoutes } from '../routes';
import { useInvite } from './useInvite';
import { useReferral } from './useReferrerPage';
import './strings';

type Props = { route: RouteProp<ReferAFriendRoutes, 'BankingReferAFriendPhoneSelector'> };

const TEST_ID = 'refer-a-friend-phone-selector';

/** Asks which number of a contact gets the invitation. */
export function ReferAFriendPhoneSelectorScreen({ route: { params } }: Props) {
  const { contact } = params;
  const navigation = useNavigation();
  const { campaign, code } = useReferral(params);
  // Each row calls this with navigation.goBack as a second argument, which the direct invitation
  // from the contact list does without.
  const invite = useInvite(campaign, code.referralCode);
  // map passes the array itself as third argument, and its length tells the last row: of 3
  // numbers, rows 0 and 1 get a border and row 2 doesn't. The number is the row's key, so a
  // contact's numbers must differ from one another.
  return (
    <ScrollLayout testID={TEST_ID}>
      <PageTitle
        title={templateTs1('bankingReferAFriendPhoneSelectorTitle')}
        subtitle={contact.display_name}
        testID={TEST_ID}
      />
      <Card variant="flat" paddingVertical="none">
        {contact.phone_numbers.map(({ label, number }, index, { length }) => (
          <SmallCell
            key={number}
            LeftmostColumn={
              <CircleWell color="backgroundTertiary">
                <VANTUIcon name="GenericPhone" size="m" color="contentSecondary" />
              </CircleWell>
            }
            leftColumnPrimaryLabel={toShownPhoneNumber(number)}
            leftColumnSecondaryLabel={toSentenceCase(label)}
            borderBottom={index < length - 1}
            onPress={() =>
              invite({ name: contact.display_name, phoneNumber: number }, navigation.goBack)
            }
            analytics={['ReferAFriendPhoneNumberCell']}
            testID={`${TEST_ID}-${index}`}
          />
        ))}
      </Card>
    </ScrollLayout>
  );
}
