import { useHeaderHeight } from '@react-navigation/elements';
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
import { useOpenLink } from '@/core/links/useOpenLink';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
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
  const { title, subtitle } = useOfferTexts();
  const learnMore: FooterButtonProps = {
    onPress: () => openLink(config.GRV_PLUS_LEARN_MORE_URL),
    analytics: ['CreditCardGRVPlusLearnMore'],
    children: templateTs1('creditCardGRVPlusInterstitialLearnMore'),
    testID: TEST_ID,
  };
  return (
    <ModularInterstitial
      product="CreditCard"
      headerHeight={useHeaderHeight()}
      HeaderIllustration={<GrovanePlusHero />}
      Header={<Headline title={title} subtitle={subtitle} size="large" testID={TEST_ID} />}
      Body={<BulletPlatter items={STEPS} testID={`${TEST_ID}-steps`} />}
      Footer={
        <ButtonsContainer>
          {canLink ? (
            <>
              <PrimaryButton
                onPress={() => navigation.dispatch(LINK_MEMBERSHIP)}
                analytics={['CreditCardGRVPlusLink']}
                testID={TEST_ID}
              >
                {templateTs1('creditCardGRVPlusInterstitialLink')}
              </PrimaryButton>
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
function useOfferTexts() {
  const constants = useGetConstantsQuery().data?.credit_card;
  const { cash_back_percentage_grovane_plus: member, cash_back_percentage_grovane: others } =
    constants ?? {};
  return {
    title: member
      ? templateTs1('creditCardGRVPlusInterstitialTitle', { percentage: `${member}%` })
      : templateTs1('creditCardGRVPlusInterstitialTitleWithoutFigure'),
    subtitle: others
      ? templateTs1('creditCardGRVPlusInterstitialSubtitle', { percentage: `${others}%` })
      : templateTs1('creditCardGRVPlusInterstitialSubtitleWithoutFigure'),
  };
}
