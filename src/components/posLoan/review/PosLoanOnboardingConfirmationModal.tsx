import type { ComponentProps } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ConfirmDialog } from 'vantu-ui/organisms/dialog/ConfirmDialog';

interface Props extends Pick<ComponentProps<typeof ConfirmDialog>, 'icon' | 'testID'> {
  isVisible: boolean;
  title: string;
  subtitle?: string;
  /** Also what closing the dialog does. */
  primaryButtonTitle: string;
  primaryButtonOnPress: () => void;
  secondaryButtonTitle?: string;
  secondaryButtonOnPress?: () => void;
}

/** Asks before an application for a loan goes on. */
export function PosLoanOnboardingConfirmationModal(props: Props) {
  const {
    isVisible,
    icon,
    title,
    subtitle,
    testID,
    secondaryButtonTitle,
    secondaryButtonOnPress,
    primaryButtonOnPress,
    primaryButtonTitle,
  } = props;
  return (
    <ConfirmDialog
      visible={isVisible}
      product="Loans"
      icon={icon}
      title={title}
      titleVariant="title-m-regular"
      body={subtitle}
      onRequestClose={primaryButtonOnPress}
      buttons={
        <>
          <Button
            color="productLoans"
            onPress={primaryButtonOnPress}
            analytics={['PosLoanConfirmationModalPrimaryButton']}
            testID={`${testID}-primary-button`}
          >
            {primaryButtonTitle}
          </Button>
          {secondaryButtonTitle && secondaryButtonOnPress ? (
            <Button
              variant="tertiary"
              color="productLoans"
              onPress={secondaryButtonOnPress}
              analytics={['PosLoanConfirmationModalSecondaryButton']}
              testID={`${testID}-secondary-button`}
            >
              {secondaryButtonTitle}
            </Button>
          ) : null}
        </>
      }
      testID={testID}
    />
  );
}
