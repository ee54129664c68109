/*
 * Renders an action sheet with a headline, three bullets and two buttons, and keeps no state of
 * its own. Opening and closing belong to the parent, which passes in the ref and the closing
 * callback. The first button closes the sheet and then runs the parent's callback, while the
 * second just closes it.
 */
import type { Ref } from 'react';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import {
  ButtonsContainer,
  PrimaryButton,
  TertiaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/**
 * Prefix for most test ids of the sheet, so renaming it also renames those of the bullets, the
 * buttons and the interstitial.
 */
const TEST_ID = 'why-build-credit-sheet';

/**
 * Built once when the module loads, so these texts are looked up then and not on each render like
 * the others. The "as const" keeps the icon names as literal types instead of widening them to
 * string.
 */
const BULLETS = [
  {
    id: 'first-bullet',
    icon: { name: 'CardCard' },
    title: templateTs1('buildCreditBullet1'),
    testID: `${TEST_ID}-first-bullet`,
  },
  {
    id: 'second-bullet',
    icon: { name: 'GenericFeeCircle' },
    title: templateTs1('buildCreditBullet2'),
    testID: `${TEST_ID}-second-bullet`,
  },
  {
    id: 'third-bullet',
    icon: { name: 'AccountStatements' },
    title: templateTs1('buildCreditBullet3'),
    testID: `${TEST_ID}-third-bullet`,
  },
] as const;

type BuildCreditSheetProps = {
  /**
   * Must belong to the same useSheet call as close, since the sheet is reached through this ref.
   */
  actionSheetRef: Ref<SheetHandle>;
  close: () => void;
  /** Opens the way to an account that builds credit. */
  onBuildCredit: () => void;
};

/** Says what good credit is worth. */
export const BuildCreditSheet = (props: BuildCreditSheetProps) => {
  const { actionSheetRef, close, onBuildCredit } = props;
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      analytics={['WhyBuildCreditActionSheet']}
      snapPoints={[580]}
      headerText={templateTs1('buildCreditSheetTitle')}
      testID={TEST_ID}
    >
      <ModularInterstitial
        product="CreditScore"
        Header={<Headline title={templateTs1('buildCreditTitle')} size="small" />}
        Body={<BulletPlatter items={BULLETS} testID="bullet-platter" />}
        Footer={
          <ButtonsContainer>
            <PrimaryButton
              onPress={() => {
                // Closing comes first, so that the sheet isn't left open when the callback moves
                // on to another screen.
                close();
                onBuildCredit();
              }}
              analytics={['BuildCreditSheetPrimaryButton']}
              testID={`${TEST_ID}-build-credit-button`}
            >
              {templateTs1('buildCreditSheetButton')}
            </PrimaryButton>
            <TertiaryButton
              onPress={close}
              analytics={['BuildCreditSheetTertiaryButton']}
              testID={`${TEST_ID}-maybe-later-button`}
            >
              {templateTs1('maybeLater')}
            </TertiaryButton>
          </ButtonsContainer>
        }
        testID={`${TEST_ID}-interstitial`}
      />
    </ActionSheet>
  );
};
