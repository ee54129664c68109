import { type Ref, useState } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import type { Motion } from 'vantu-ui/motion/motions';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ProfileMenu } from '@/core/layout/ProfileMenu';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useEditMenuItems } from './useEditMenuItems';
import { usePhotoMenuItems } from './usePhotoMenuItems';
import './strings';

interface Props {
  actionSheetRef: Ref<SheetHandle>;
  closeSheet: () => void;
}

const FROM_THE_RIGHT: Motion = { opacity: 0, translateX: 100, durationMs: 300 };

/** Leads to what the customer can change of how they appear. */
export function EditProfileSheet({ actionSheetRef, closeSheet }: Props) {
  const [isChoosingPhoto, setIsChoosingPhoto] = useState(false);
  const editItems = useEditMenuItems({ closeSheet, choosePhoto: () => setIsChoosingPhoto(true) });
  const photoItems = usePhotoMenuItems(closeSheet);
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      analytics={['EditProfileSheet']}
      enableDynamicSizing
      headerText={
        isChoosingPhoto ? templateTs1('editProfilePhoto') : templateTs1('editProfileSheetTitle')
      }
      headerLeftAction={
        isChoosingPhoto
          ? {
              leftActionIcon: 'GenericChevronLeft',
              onLeftActionPress: () => setIsChoosingPhoto(false),
            }
          : undefined
      }
      onDismiss={() => setIsChoosingPhoto(false)}
      testID="edit-profile-sheet"
    >
      {isChoosingPhoto ? (
        <AnimatedBox key="photo" entering={FROM_THE_RIGHT} disabledExiting paddingBottom="l">
          <ProfileMenu menuItems={photoItems} marginHorizontal="gutter" />
        </AnimatedBox>
      ) : (
        <AnimatedBox key="edit" disabledEntering disabledExiting paddingBottom="l">
          <ProfileMenu menuItems={editItems} marginHorizontal="gutter" />
        </AnimatedBox>
      )}
    </ActionSheet>
  );
}
