/*
 * Shows an action sheet with an icon, a headline and one button. It keeps no state of its own: the
 * caller opens and closes it through the ref that it passes in, and decides what the button does.
 */
import type { Ref } from 'react';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

interface WalletGetStartedSheetProps {
  /**
   * Has to be the ref from the same useSheet call as the openSheet and closeSheet that the caller
   * uses, or those would act on another sheet.
   */
  actionSheetRef: Ref<SheetHandle>;
  /**
   * Nothing here closes the sheet on a press, so the handler has to do that as well as lead to
   * adding a card.
   */
  onPressAddACard: () => void;
}

/** Offers a first card to customers who want to pay without one. */
export const WalletGetStartedSheet = (props: WalletGetStartedSheetProps) => (
  <ActionSheet
    actionSheetRef={props.actionSheetRef}
    hasHeader
    headerText={templateTs1('tamloGetStartedSheetTitle')}
    snapPoints={[500]}
    analytics={['GetStartedWithTamloWalletActionSheet']}
    testID="tamlo-get-started-sheet"
  >
    <ModularInterstitial
      product="Wallet"
      Icon={<LargeIcon name="TabBarWalletActive" testID="tamlo-get-started-sheet-icon" />}
      Header={
        <Headline
          size="medium"
          title={templateTs1('tamloGetStartedSheetHeader')}
          subtitle={templateTs1('tamloGetStartedSheetBody')}
          testID="tamlo-get-started-sheet-headline"
        />
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={props.onPressAddACard}
            analytics={['GetStartedWithTamloWalletCTA']}
            testID="tamlo-get-started-sheet"
          >
            {templateTs1('tamloGetStartedSheetButton')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID="tamlo-get-started-sheet-interstitial"
    />
  </ActionSheet>
);
