/*
 * Explains points in three facts, with a footer that depends on whether the customer can redeem
 * and whether a checking offer is there. Labels come from getFooterButton and handlers are chosen
 * in the component, from the same two conditions, so a change to one side has to be made on the
 * other as well. Otherwise a button would say one thing and do another.
 */
import type { IconName } from 'vantu-ui/icons/icons';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import {
  ButtonsContainer,
  PrimaryButton,
  TertiaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import {
  selectIsBankingActiveUser,
  selectIsCreditCardUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCheckingOffer } from '@/domain/crossSell/useCrossSellEntryPoint';
import type { PointsNavigation } from '../routes';
import './strings';

const TEST_ID = 'points-explainer';

/**
 * Each name is the stem of two string keys: pointsExplainerEarn gives pointsExplainerEarnTitle and
 * pointsExplainerEarnText. A new fact needs both strings, and a name of its own, since it also
 * serves as the item's id.
 */
const FACTS: [name: string, icon: IconName][] = [
  ['pointsExplainerEarn', 'GenericRewardsBadge'],
  ['pointsExplainerBoost', 'CashControlPointsFire'],
  ['pointsExplainerRedeem', 'GenericMoney'],
];

/** How points are earned, and what they are good for. */
export function PointsExplainerScreen({ navigation }: { navigation: PointsNavigation }) {
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const hasCreditCard = useAppSelector(selectIsCreditCardUser);
  // Also a handler: where there is an offer, calling it opens that offer, and where there is none
  // it is falsy.
  const offerChecking = useCheckingOffer({ trigger: 'POINTS_INFO_INTERSTITIAL' });
  const openOffers = useOpenRoute('Rewards', { screen: 'RewardsOffersScreen' });
  // Either account is enough to redeem.
  const canRedeem = hasChecking || hasCreditCard;
  const { primaryText, secondaryText } = getFooterButton(canRedeem, !offerChecking);
  // The offer takes the primary button only for those who can't redeem yet. Anyone else, and
  // whoever has no offer, goes back with it.
  const goOn = (!canRedeem && offerChecking) || navigation.goBack;
  // Three cases: who can redeem is led to the offers, who can't but has an offer may decline it by
  // going back, and who has neither gets a falsy value. In the last case the button isn't
  // rendered, so the secondary text that getFooterButton returns alongside "gotIt" goes unused.
  const secondPress = canRedeem ? openOffers : offerChecking && navigation.goBack;
  return (
    <ModularInterstitial
      product="Points"
      Icon={<LargeIcon name="GenericRewardsBadge" testID={`${TEST_ID}-icon`} />}
      Header={
        <Headline
          size="large"
          title={templateTs1('pointsExplainerTitle')}
          subtitle={templateTs1('pointsExplainerSubtitle')}
          testID={TEST_ID}
        />
      }
      Body={
        <BulletPlatter
          items={FACTS.map(([name, icon]) => ({
            id: name,
            title: templateTs1(`${name}Title`),
            subtitle: templateTs1(`${name}Text`),
            icon: { name: icon },
            testID: name,
          }))}
          testID={`${TEST_ID}-facts`}
        />
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={goOn}
            analytics={['PointsExplainerPrimaryButton']}
            testID={TEST_ID}
          >
            {primaryText}
          </PrimaryButton>
          {secondPress ? (
            <TertiaryButton
              onPress={secondPress}
              analytics={['PointsExplainerSecondaryButton']}
              testID={TEST_ID}
            >
              {secondaryText}
            </TertiaryButton>
          ) : null}
        </ButtonsContainer>
      }
      testID={`${TEST_ID}-screen`}
    />
  );
}

/** Whoever can redeem points needs no account for it, and some can't have one. */
const getFooterButton = (canRedeem: boolean, hasNoOffer: boolean) =>
  canRedeem || hasNoOffer
    ? { primaryText: templateTs1('gotIt'), secondaryText: templateTs1('seeDebitRewards') }
    : {
        primaryText: templateTs1('pointsExplainerWalletPrimaryButton'),
        secondaryText: templateTs1('pointsExplainerWalletSecondaryButton'),
      };
