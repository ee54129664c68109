import { StackActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import {
  ButtonsContainer,
  type FooterButtonProps,
  PrimaryButton,
  TertiaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { selectIsCreditCardUser } from '@/core/enrollments/enrollmentSelectors';
import { useOpenLink } from '@/core/links/useOpenLink';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardCrossSellEntryPoint } from '@/domain/creditCard/application/useCreditCardCrossSellEntryPoint';
import '@/domain/creditCard/sharedConstants';
import { useCreditCardUserFeatures } from '@/domain/creditCard/useCreditCardAccount';
import { GrovanePlusHero } from './GrovanePlusHero';
import type { CreditCardWelcomeRoutes } from './routes';
import './grovanePlusStrings';

type Props = NativeStackScreenProps<CreditCardWelcomeRoutes, 'CreditCardGRVPlusInterstitial'>;

const TEST_ID = 'credit-card-grv-plus-interstitial';

/** The form takes this page's place, as nothing is left to offer once the membership is linked. */
const LINK_MEMBERSHIP = StackActions.replace('CreditCardSettingsStack', {
  screen: 'CreditCardLinkGRVPlus',
});

/** What the card earns more at the partner's for members of its paid membership. */
export function CreditCardGRVPlusInterstitialScreen({ navigation }: Props) {
  const openLink = useOpenLink();
  const { feature: canLink } = useCreditCardUserFeatures('can_link_grv_plus');
  const hasCard = useAppSelector(selectIsCreditCardUser);
  const openCreditCard = useCreditCardCrossSellEntryPoint();
  const { title, subtitle } = useOfferTexts(hasCard);
  const learnMore: FooterButtonProps = {
    onPress: () => openLink(config.GRV_PLUS_LEARN_MORE_URL),
    analytics: ['CreditCardGRVPlusLearnMore'],
    children: templateTs1('creditCardGRVPlusInterstitialLearnMore'),
    testID: TEST_ID,
  };
  const getCard: FooterButtonProps = {
    onPress: () => openCreditCard('FEATURE_TILE'),
    analytics: ['CreditCardGRVPlusGetCard'],
    children: templateTs1('creditCardGRVPlusInterstitialGetCard'),
  };
  const link: FooterButtonProps = {
    onPress: () => navigation.dispatch(LINK_MEMBERSHIP),
    analytics: ['CreditCardGRVPlusLink'],
    children: templateTs1('creditCardGRVPlusInterstitialLink'),
  };
  const first = hasCard ? canLink && link : getCard;
  return (
    <ModularInterstitial
      product="CreditCard"
      HeaderIllustration={<GrovanePlusHero />}
      Header={<Headline title={title} subtitle={subtitle} size="large" testID={TEST_ID} />}
      Body={<BulletPlatter items={STEPS} testID={`${TEST_ID}-steps`} />}
      Footer={
        <ButtonsContainer>
          {first ? (
            <>
              <PrimaryButton {...first} testID={TEST_ID} />
              <TertiaryButton {...learnMore} />
            </>
          ) : (
            <PrimaryButton {...learnMore} />
          )}
        </ButtonsContainer>
      }
      testID={`${TEST_ID}-screen`}
    />
  );
}

const STEPS = (
  [
    ['Join', 'GenericRewardsBadge'],
    ['Connect', 'AccountLinkedAccounts'],
    ['Earn', 'CardCard'],
  ] as const
).map(([step, name]) => ({
  id: step,
  title: templateTs1(`creditCardGRVPlusInterstitial${step}Title`),
  subtitle: templateTs1(`creditCardGRVPlusInterstitial${step}Text`),
  icon: { name, color: 'productCreditCardPrimary', size: 'sxl' } as const,
  testID: `${TEST_ID}-${step}`,
}));

/** Figures that aren't known are left unsaid. */
function useOfferTexts(hasCard: boolean) {
  const constants = useGetConstantsQuery().data?.credit_card;
  const { cash_back_percentage_grovane_plus: member, cash_back_percentage_grovane: others } =
    constants ?? {};
  return {
    title: member
      ? templateTs1('creditCardGRVPlusInterstitialTitle', { percentage: `${member}%` })
      : templateTs1('creditCardGRVPlusInterstitialTitleWithoutFigure'),
    subtitle: !hasCard
      ? templateTs1('creditCardGRVPlusInterstitialSubtitleWithoutCard')
      : others
        ? templateTs1('creditCardGRVPlusInterstitialSubtitle', { percentage: `${others}%` })
        : templateTs1('creditCardGRVPlusInterstitialSubtitleWithoutFigure'),
  };
}
