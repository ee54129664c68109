/*
 * Collects the photos of both sides of a check in a sheet over the amount screen. Each row asks
 * the parent for a photo of its side, and the new photo comes back through the photos prop, which
 * is the only place they are kept. The footer leads on once the parent allows it. Outside customer
 * builds a test card can fill in both photos, and the sheet's height is worked out from whether
 * that card is there.
 */
import { type Ref, useState } from 'react';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { isCustomerBuild } from '@/core/settings/environment';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CheckSide } from '@/platform/checkCamera/CheckPhoto';
import { CheckDepositScreenFooter } from './CheckDepositScreenFooter';
import { CheckDepositSelectCheckCell } from './CheckDepositSelectCheckCell';
import { CheckDepositTestModule } from './CheckDepositTestModule';
import type { CheckPhotos } from './useCheckPhotos';
import '../strings';

interface CheckPhotoSheetProps {
  actionSheetRef: Ref<SheetHandle>;
  photos: CheckPhotos;
  /**
   * Changes only the advice below the button; whether the button works is up to canContinue.
   */
  isRetaking: boolean;
  onTakePhoto: (side: CheckSide) => void;
  /**
   * Replaces both sides at once, unlike onTakePhoto, which asks for a single side.
   */
  onTestPhotos: (photos: CheckPhotos) => void;
  onTipsPress: () => void;
  /** Both sides are there, and after a refusal one of them is new. */
  canContinue: boolean;
  onContinue: () => void;
}

/** Where the check is photographed, over the screen with its amount. */
export function CheckPhotoSheet({
  photos,
  onTakePhoto,
  actionSheetRef,
  onTipsPress,
  canContinue,
  onContinue,
  isRetaking,
  onTestPhotos,
}: CheckPhotoSheetProps) {
  // Starts as hidden in a customer's build, where nothing on the sheet can bring the card back.
  // Elsewhere the card's link hides it for as long as this component stays mounted. The height
  // below reads the same flag, so the sheet shrinks together with its content.
  const [isTestModuleHidden, setIsTestModuleHidden] = useState(isCustomerBuild);
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      {...useCheckDepositPhotoActionSheetDimensions(isTestModuleHidden)}
      hasHeader
      headerText={templateTs1('remoteCheckDepositPhotosHeader')}
      headerLeftAction={{
        leftActionText: templateTs1('remoteCheckDepositTipsButton'),
        onLeftActionPress: onTipsPress,
        analytics: ['CheckDepositPhotoTips'],
      }}
      accessibilityLabel={templateTs1('remoteCheckDepositPhotosHeader')}
      analytics={['CheckDepositPhotoSheet']}
      testID="check-photos"
    >
      <ActionSheetScrollLayout
        footer={
          <CheckDepositScreenFooter
            buttonDisabled={!canContinue}
            onPress={onContinue}
            infoText={templateTs1(
              isRetaking ? 'remoteCheckDepositRetakeInfo' : 'remoteCheckDepositPhotosInfo',
            )}
          />
        }
        testID="check-photos-layout"
      >
        <Card>
          <CheckDepositSelectCheckCell
            displayName={templateTs1('remoteCheckDepositFront')}
            photo={photos.front}
            onPress={() => onTakePhoto('front')}
            borderBottom
            testID="check-photo-front"
          />
          <CheckDepositSelectCheckCell
            displayName={templateTs1('remoteCheckDepositBack')}
            photo={photos.back}
            onPress={() => onTakePhoto('back')}
            testID="check-photo-back"
          />
        </Card>
        {isTestModuleHidden ? null : (
          <CheckDepositTestModule
            onPress={onTestPhotos}
            onHide={() => setIsTestModuleHidden(true)}
          />
        )}
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}

/**
 * These heights are fixed numbers and are not measured, so they have to be changed by hand when
 * the header, the rows, the footer or the test card change in size.
 */
const HEADER_AND_PHOTOS_HEIGHT = 124 + 257;
const TEST_MODULE_HEIGHT = 282;
const FOOTER_HEIGHT = 77;

/** As high as what it holds, but never over the whole window. */
function useCheckDepositPhotoActionSheetDimensions(isTestModuleHidden: boolean) {
  const { height } = useThemedWindowDimensions();
  const content =
    HEADER_AND_PHOTOS_HEIGHT + FOOTER_HEIGHT + (isTestModuleHidden ? 0 : TEST_MODULE_HEIGHT);
  // Without the test card the content is 381 + 77 = 458 high, and with it 740. In a window of 800
  // the cap is 760, so both fit; in one of 700 the cap is 665, so the sheet with the card stops
  // there and its content has to scroll.
  return { snapPoints: [Math.min(height * 0.95, content)] };
}
