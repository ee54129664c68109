/*
 * Puts the address form template in a full-height sheet whose opening and closing follow
 * `isVisible`.
 */
import { useEffect } from 'react';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { AddressFormTemplate, type AddressFormTemplateProps } from './AddressFormTemplate';

interface AddressFormModalProps extends AddressFormTemplateProps {
  isVisible: boolean;
}

/** An address form over the whole screen. */
export function AddressFormModal({ isVisible, ...template }: AddressFormModalProps) {
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  // Taken out here so that the effect depends on this function and not on the whole template.
  const hideValidation = template.validation?.[1].hideModal;
  // Runs on mount too, so a modal that starts hidden calls both closing functions with nothing
  // open yet. What `openSheet` returns is given to React as the effect's cleanup.
  useEffect(() => {
    if (isVisible) return openSheet();
    closeSheet();
    hideValidation?.();
  }, [isVisible, openSheet, closeSheet, hideValidation]);
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      analytics={['AddressFormSheet']}
      snapPoints={['100%']}
      hideHandle
      hasHeader={false}
      isDismissible={false}
      accessibilityLabel={template.headerText}
      onDismiss={template.onDismiss}
      testID={template.testID}
    >
      <AddressFormTemplate {...template} />
    </ActionSheet>
  );
}
