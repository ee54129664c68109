import type { ReactNode } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import { AddressSearchForm } from '@/core/forms/addressEntry/AddressSearchForm';
import { templateTs1 } from '@/core/strings/templateTs1';
import { OnboardingPage } from './OnboardingPage';
import './strings';

interface Props {
  handleContinue: (address: FormAddress) => void;
  title: string;
  /** Of the search field. */
  label: string;
  helperText?: string;
  isHeaderVisible?: boolean;
  isProgressBarVisible?: boolean;
  isEditMode?: boolean;
  product?: ProductName;
  footer?: ReactNode;
  testID?: string;
}

/** Finds the address of an applicant while they type. */
export function EditHomeAddressSearchTemplate(props: Props) {
  const {
    handleContinue,
    title,
    label,
    isEditMode = false,
    product,
    footer,
    helperText = templateTs1('onboardingHomeAddressSearchHelper'),
    testID = 'home-address-search',
    isProgressBarVisible,
    isHeaderVisible,
  } = props;
  return (
    <OnboardingPage
      title={title}
      footer={footer}
      editMode={isEditMode}
      withProgressBar={isProgressBarVisible ?? false}
      withBanner={isHeaderVisible ?? false}
      testID={`${testID}-screen`}
    >
      <AddressSearchForm
        label={label}
        helperText={helperText}
        product={product}
        autoFocus={!isEditMode}
        onContinue={handleContinue}
        testID={testID}
      />
    </OnboardingPage>
  );
}
