import { useNavigation } from '@react-navigation/native';
import type { ReviewItem } from '@/components/onboarding/ApplicationReviewScreenTemplate';
import { convertApplicationAddressToFormAddress } from '@/core/forms/address/addressShapes';
import { formatAddress } from '@/core/forms/address/formatAddress';
import { formatApplicationDateForDisplay } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { formatLastFourSsnOrItinForDisplay } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import {
  selectApplicationPerson,
  selectIsApplicationFieldEditable,
  selectIsOnboardingRetail,
} from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow } from '@/core/products/partner';
import type { ApplicationAddress } from '@/core/profile/types';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { formatFullName } from '@/domain/onboarding/formatFullName';
import type { OnboardingRoute } from '@/domain/onboarding/nextScreen/determineStateData';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import { useGetPartner } from '@/domain/onboarding/onboardingProducts';
import '@/components/onboarding/strings';

/** What the applicant has told, and where each answer can be corrected. */
export function useGetReviewItemsList(): ReviewItem[] {
  const navigation = useNavigation();
  const person = useAppSelector(selectApplicationPerson);
  const isDobEditable = useAppSelector(selectIsApplicationFieldEditable('dob'));
  const isSsnEditable = useAppSelector(selectIsApplicationFieldEditable('ssn'));
  const { partner } = useGetPartner();
  const isRetail = useAppSelector(selectIsOnboardingRetail);
  // Borrowers get no mail, and those with a card from the store have it already.
  const isMailed = !isPosLoanFlow(partner) && !isRetail;

  const edit =
    (name: OnboardingRoute['name'], params: object = {}) =>
    () =>
      openOnboardingRoute(navigation, { name, params: { editMode: true, ...params } });

  if (!person) return [];
  const { first_name, last_name, email, address, mailing_address, dob, ssn } = person;
  return [
    {
      label: templateTs1('onboardingReviewFullNameHeader'),
      value: formatFullName({ firstName: first_name, lastName: last_name }),
      onEdit: edit('FirstLastNameScreen'),
      testID: 'review-full-name',
    },
    {
      label: templateTs1('onboardingReviewEmailHeader'),
      value: email,
      onEdit: edit('EmailScreen'),
      testID: 'review-email',
    },
    {
      label: templateTs1('onboardingReviewHomeAddressHeader'),
      value: address && formatAddress(address),
      onEdit: edit('OnboardingEditHomeAddressScreen', inForm(address)),
      testID: 'review-home-address',
    },
    ...(isMailed
      ? [
          {
            label: templateTs1('onboardingReviewMailingAddressHeader'),
            value: mailing_address && formatAddress(mailing_address),
            onEdit: edit('OnboardingEditMailingAddressScreen', inForm(mailing_address)),
            testID: 'review-mailing-address',
          },
        ]
      : []),
    {
      label: templateTs1('onboardingReviewDateOfBirthHeader'),
      value: formatApplicationDateForDisplay(dob ?? ''),
      onEdit: isDobEditable ? edit('IdentityScreen') : undefined,
      testID: 'review-date-of-birth',
    },
    {
      label: templateTs1('onboardingReviewSsnHeader'),
      value: formatLastFourSsnOrItinForDisplay(ssn ?? '') || templateTs1('onboardingReviewNoSsn'),
      onEdit: isSsnEditable ? edit('IdentityScreen') : undefined,
      testID: 'review-ssn',
    },
  ];
}

const inForm = (address?: ApplicationAddress) => ({
  address: address && convertApplicationAddressToFormAddress(address),
});
