/*
 * Shows a one-page explanation of adding money, with four illustrated steps and a button that
 * leads to the add-money screen. The page keeps no state: its texts come from the string table,
 * and the button dispatches a single navigation action that carries the parameters for the next
 * screen.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import type { IconName } from 'vantu-ui/icons/icons';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { Text } from 'vantu-ui/organisms/interstitial/Text';
import { AnimatedArrows } from 'vantu-ui/templates/interstitials/AnimatedArrows';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { InterstitialLottieView } from '@/components/InterstitialLottieView';
import { templateTs1 } from '@/core/strings/templateTs1';
import { createUuid } from '@/platform/createUuid';
import './strings';

/**
 * Shown in this order, and the position also makes the ids: the first step becomes
 * bullet-platter-item-1, the fourth bullet-platter-item-4. The entries hold text keys, which are
 * looked up while rendering, so a new step needs its text in the strings as well.
 */
const STEPS: [textKey: string, icon: IconName][] = [
  ['addMoneyInterstitialStep1', 'CashControlAddMoney'],
  ['addMoneyInterstitialStep2', 'GenericMoney'],
  ['addMoneyInterstitialStep3', 'MoneyMovementBank'],
  ['addMoneyInterstitialStep4', 'GoalsCelebrate'],
];

/** How money comes into the account, for those who never added any. */
export function HowToAddMoneyInterstitial() {
  const navigation = useNavigation();
  // Replacing takes this page off the stack, so going back from the add-money screen skips it. The
  // key is made at the press, and the form there keeps it for as long as the screen lives. No
  // product is passed, so that screen falls back to 'Cash' and its continue button opens the speed
  // selector.
  const open = () =>
    navigation.dispatch(
      StackActions.replace('AddMoney', {
        transferType: 'debit-card-to-pocket',
        idempotencyKey: createUuid(),
      }),
    );
  return (
    <ModularInterstitial
      product="Cash"
      backgroundColor="backgroundPrimary"
      withFooterBorder={false}
      HeaderIllustration={<InterstitialLottieView assetReference="how-to-add-money-interstitial" />}
      Header={
        <Headline
          title={templateTs1('addMoneyInterstitialHeader')}
          titleVariant="title-custom-20-bold-corvel"
          testID="how-to-add-money-headline"
        />
      }
      Body={
        <>
          <Text
            variant="body-custom-15-medium"
            color="contentSecondary"
            textAlign="center"
            testID="how-to-add-money"
          >
            {templateTs1('addMoneyInterstitialSubheader')}
          </Text>
          <AnimatedArrows product="Cash" />
          <BulletPlatter
            backgroundColor="backgroundSecondary"
            cellBorderColor="borderSecondary"
            items={STEPS.map(([textKey, name], index) => ({
              id: `bullet-platter-item-${index + 1}`,
              testID: `bullet-platter-item-${index + 1}`,
              title: templateTs1(textKey),
              icon: { name, color: 'productCashPrimary' },
            }))}
            testID="how-to-add-money-steps"
          />
        </>
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            color="productCash"
            onPress={open}
            analytics={['HowToAddMoneyInterstitialButton']}
            testID="how-to-add-money-button"
          >
            {templateTs1('addMoneyButton')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID="how-to-add-money"
    />
  );
}
