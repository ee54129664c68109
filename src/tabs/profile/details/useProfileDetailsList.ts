/*
 * Turns the personal record into the ordered rows of the details card. Each row states its text,
 * its loading state and what a press does, and the card applies these. A press leads to an edit
 * screen or, for names the customer can't change alone, to a dialog that the caller opens. The
 * legal name is read from a store selector, and the other values come from the record.
 */
import { toDateFormat } from '@/core/dates/formatDate';
import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { selectProfileUserLegalFullNameDisplay } from '@/core/profile/profileSelectors';
import { ProfilePIIUpdateStatus } from '@/core/profile/types';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ProfileNavigation } from '../useProfileNavigation';
import type { ProfileDetail } from './DetailsCard';
import type { usePersonalRecord } from './usePersonalRecord';
import './strings';

interface Options {
  /**
   * Follows the hook's return type, so a field renamed there fails the type check here.
   */
  record: ReturnType<typeof usePersonalRecord>;
  navigation: Pick<ProfileNavigation, 'navigate'>;
  /** Each tells how to change a name that only the support team can. */
  openLegalNameDialog: () => void;
  /**
   * Separate from the legal name's callback because the caller shows a different text for each.
   */
  openPreferredNameDialog: () => void;
}

/** Who the customer is and how to reach them. */
export function useProfileDetailsList(options: Options): ProfileDetail[] {
  const { record, navigation, openLegalNameDialog, openPreferredNameDialog } = options;
  const { profile, email, phoneNumber, homeAddress, mailingAddress, isAddressLoading } = record;
  const legalName = useAppSelector(selectProfileUserLegalFullNameDisplay);
  // Looks at the profile alone: even if the email or phone is already known from the signed-in
  // user, its row keeps the skeleton until the profile arrives.
  const isLoading = !profile;
  // Only this status sends the legal name row to the edit screen. With any other, or with no
  // profile yet, a press opens the dialog.
  const isNameOpen = profile?.pii_update_status === ProfilePIIUpdateStatus.OPEN;
  // Missing values are handled by row: legal name, email, phone and home address read 'Add', the
  // mailing address reads 'Same as home address', and preferred name and date of birth hide their
  // rows. Hidden rows are still built, so toDateFormat also runs with an empty string while no
  // birth date is known.
  return [
    {
      key: 'legal-name',
      leftColumnPrimaryLabel: templateTs1('profileDetailsLegalNameHeader'),
      leftColumnSecondaryLabel: legalName ?? templateTs1('profileDetailsMissingValue'),
      multilineSecondaryLabel: true,
      isLoading,
      isEditable: true,
      onPress: isNameOpen ? () => navigation.navigate('EditFirstLastName') : openLegalNameDialog,
      analytics: ['ProfileDetailsName'],
    },
    {
      key: 'preferred-name',
      leftColumnPrimaryLabel: templateTs1('profileDetailsPreferredNameHeader'),
      leftColumnSecondaryLabel: profile?.preferred_name,
      isHidden: !profile?.preferred_name,
      isEditable: true,
      onPress: openPreferredNameDialog,
      analytics: ['ProfileDetailsPreferredName'],
    },
    {
      key: 'email',
      leftColumnPrimaryLabel: templateTs1('profileDetailsEmailAddressHeader'),
      leftColumnSecondaryLabel: email || templateTs1('profileDetailsMissingValue'),
      multilineSecondaryLabel: true,
      isLoading,
      isEditable: true,
      onPress: () => navigation.navigate('EditEmail'),
      analytics: ['ProfileDetailsEmail'],
    },
    {
      key: 'phone',
      leftColumnPrimaryLabel: templateTs1('profileDetailsPhoneNumberHeader'),
      leftColumnSecondaryLabel: phoneNumber
        ? formatPhoneNumberForDisplay(phoneNumber)
        : templateTs1('profileDetailsMissingValue'),
      isLoading,
      isEditable: true,
      onPress: () => navigation.navigate('EditPhoneNumber'),
      analytics: ['ProfileDetailsPhone'],
    },
    {
      key: 'home-address',
      leftColumnPrimaryLabel: templateTs1('profileDetailsHomeAddressHeader'),
      leftColumnSecondaryLabel: templateTs1('profileDetailsMissingValue'),
      address: homeAddress,
      isLoading: isAddressLoading,
      isEditable: true,
      // Home and mailing address share one edit route, and the type tells it which of the two to
      // change.
      onPress: () => navigation.navigate('EditAddress', { type: 'HOME' }),
      analytics: ['ProfileDetailsHomeAddress'],
    },
    {
      key: 'mailing-address',
      leftColumnPrimaryLabel: templateTs1('profileDetailsMailingAddressHeader'),
      leftColumnSecondaryLabel: templateTs1('profileDetailsSameAsHome'),
      address: mailingAddress,
      isLoading: isAddressLoading,
      isEditable: true,
      // A known mailing address is shown in full even when it equals the home address, since the
      // two are not compared.
      onPress: () => navigation.navigate('EditAddress', { type: 'MAILING' }),
      analytics: ['ProfileDetailsMailingAddress'],
    },
    {
      key: 'date-of-birth',
      leftColumnPrimaryLabel: templateTs1('profileDetailsDateOfBirthHeader'),
      leftColumnSecondaryLabel: toDateFormat(profile?.dob ?? '', 'lt_month_sn_day_ln_year'),
      isHidden: !profile?.dob,
    },
  ];
}
