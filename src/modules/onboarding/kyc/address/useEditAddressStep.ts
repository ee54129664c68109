import { useNavigation } from '@react-navigation/native';
import { convertToAddress, type FormAddress } from '@/core/forms/address/addressShapes';
import {
  useDefaultHomeAddressValidation,
  useDefaultMailingAddressValidation,
} from '@/core/forms/addressVerification/useAddressValidation';
import { Partner } from '@/core/products/partner';
import type { AddressType, ApplicationAddress } from '@/core/profile/types';
import { useApplicant } from '@/domain/onboarding/answers/useApplicant';
import { useSaveAddress } from '@/domain/onboarding/answers/useSaveAddress';
import { useRecordVisitedPage } from '@/domain/onboarding/nextScreen/coreKyc';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import { useVerifyAddressMutation } from '@/domain/onboarding/onboardingCommandsApi';
import { useGetPartner } from '@/domain/onboarding/onboardingProducts';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import { useNextStep } from '../useNextStep';

interface Step {
  type: AddressType;
  editMode: boolean;
}

const SCREENS = {
  HOME: { form: 'OnboardingEditHomeAddressScreen', next: 'HomeAddressConfirmationScreen' },
  MAILING: { form: 'OnboardingEditMailingAddressScreen', next: 'MailingAddressConfirmationScreen' },
} as const;

/** Has an address checked, saves it, and goes on: to look it over, or back to the review. */
export function useEditAddressStep({ type, editMode }: Step) {
  const { form, next } = SCREENS[type];
  const navigation = useNavigation();
  const saveAddress = useSaveAddress(type);
  const recordPage = useRecordVisitedPage(form);
  const openNextStep = useNextStep({ currPage: form, editMode });

  const [save, isSaving] = useStepTask(async (address: FormAddress) => {
    const application = await saveAddress(convertToAddress(address));
    if (editMode) {
      openNextStep({ application });
      return;
    }
    recordPage();
    openOnboardingRoute(navigation, { name: next });
  });
  return { validation: useOnboardingAddressValidation(type), save, isSaving };
}

/** Their people may live where they work. */
const LIVE_AT_WORK: (Partner | undefined)[] = [
  Partner.GROVANE_ASSOCIATE,
  Partner.GROVANE_TESSEL,
  Partner.ORRIN,
];

function useOnboardingAddressValidation(type: AddressType) {
  const { partner } = useGetPartner();
  const getApplicant = useApplicant();
  const [verify] = useVerifyAddressMutation();
  const request = ({ address }: { address: ApplicationAddress }) =>
    verify({
      address,
      address_type: type,
      application_id: getApplicant().application_id,
    }).unwrap();

  const home = useDefaultHomeAddressValidation({
    request,
    validationOptOuts: LIVE_AT_WORK.includes(partner) ? ['COMMERCIAL'] : [],
  });
  const mailing = useDefaultMailingAddressValidation({ request });
  return type === 'HOME' ? home : mailing;
}
