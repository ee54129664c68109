/*
 * Renders an introduction whose headline, picture, cards, buttons and product come from the first
 * rewards_interstitial campaign. Parts of that content may be missing, so they are checked or
 * given defaults; with no campaign at all, the headline without words, the chevron and the
 * disclaimer remain. Buttons carry their action as a string, which useFollowAction turns into a
 * handler during render. The campaign itself is activated from the blur effect, and only if it
 * asks for that.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { FasterImage } from 'vantu-ui/atoms/FasterImage';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { usePictureFailure } from 'vantu-ui/hooks/usePictureFailure';
import { ICONS, type IconName } from 'vantu-ui/icons/icons';
import {
  ButtonsContainer,
  Disclaimer,
  PrimaryButton,
  TertiaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { positionKey } from 'vantu-ui/utils/positionKey';
import { useBlurEffect } from '@/core/navigation/useBlurEffect';
import { useOpener } from '@/core/navigation/useOpenRoute';
import { config } from '@/core/settings/config';
import { getStaticResourceUrl } from '@/core/settings/staticAssets';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useActivateCampaignMutation } from '@/domain/points/campaignCommands';
import type { RewardsInterstitial } from '@/domain/points/endpoints';
import { useUserCampaigns } from '@/domain/points/pointsApi';
import type { PointsNavigation } from '../routes';
import './strings';

const TEST_ID = 'points-ftux-interstitial';
/**
 * Used for the box and the image alike, so the room is held before the picture has loaded and the
 * text below doesn't jump.
 */
const PICTURE_HEIGHT = 400;

/** Introduces newcomers to points, in the words of the back end. */
export function PointsFTUXInterstitial({ navigation }: { navigation: PointsNavigation }) {
  // Undefined while the campaigns load, and also when the list is absent or empty. Any campaigns
  // after the first are ignored.
  const campaign = useUserCampaigns().data?.rewards_interstitial?.[0];
  const follow = useFollowAction(navigation);
  // A picture that fails to load is dropped together with its box; nothing takes its place.
  const { hasFailed, fail } = usePictureFailure();
  const [activate] = useActivateCampaignMutation();
  // Without an ID there is nothing to activate, and without activate_on_display the campaign
  // doesn't want it. The result isn't waited for, so leaving the screen isn't held up.
  useBlurEffect(() => {
    if (!campaign?.campaign_id || !campaign.activate_on_display) return;
    void activate({ campaign_id: campaign.campaign_id });
  });
  const content = campaign?.content ?? {};
  // The defaults step in for undefined, not for null. The product set here colours the chevron,
  // the cards and the disclaimer link as well.
  const { product_type: product = 'Points', image, content_items: cards = [] } = content;
  // An empty title counts as none. If only the secondary one has a title, the footer holds just
  // the tertiary button, and if neither has, there is no footer.
  const [primary_cta, secondary_cta] = [content.primary_cta, content.secondary_cta].map((cta) =>
    // Nobody can tell what a button without words does.
    cta?.title ? cta : undefined,
  );
  // follow is called here, on render, and returns the function that runs on press. The props are
  // the same for both kinds of button, so one builder serves both.
  const button = (cta: NonNullable<typeof primary_cta>) => ({
    children: cta.title,
    onPress: follow(cta.action),
    analytics: cta.analytics ? ([cta.analytics] as const) : undefined,
    testID: TEST_ID,
  });
  return (
    <ModularInterstitial
      product={product}
      HeaderIllustration={
        image && !hasFailed ? (
          <Box height={PICTURE_HEIGHT} marginVertical="s">
            <FasterImage
              source={{ url: getStaticResourceUrl(image) }}
              style={{ width: '100%', height: PICTURE_HEIGHT }}
              onError={fail}
              testID={`${TEST_ID}-image`}
            />
          </Box>
        ) : undefined
      }
      Header={
        <>
          <Headline
            size="medium"
            title={content.header ?? ''}
            subtitle={content.subheader}
            testID={TEST_ID}
          />
          <Box alignItems="center">
            <VANTUIcon
              name="GenericChevronDown"
              product={product}
              testID={`${TEST_ID}-chevron-down`}
            />
          </Box>
        </>
      }
      Body={
        cards.length > 0 ? (
          <Box marginVertical="l" gap="l">
            {cards.map((card, index) => (
              <FtuxCard
                key={positionKey(card.id, index)}
                card={card}
                index={index}
                product={product}
              />
            ))}
          </Box>
        ) : undefined
      }
      Disclaimer={
        <Disclaimer testID={TEST_ID}>
          {templateTs1('see')}
          {templateTs1('space')}
          <InlineLink
            weight="bold"
            product={product}
            onPress={() => void openUrlInBrowser(config.TAMLO_DEALS_TERMS_AND_CONDITIONS)}
            testID={`${TEST_ID}-disclaimer`}
          >
            {templateTs1('pointsFTUXDisclaimerLink')}
          </InlineLink>
          {templateTs1('pointsFTUXDisclaimerText')}
        </Disclaimer>
      }
      Footer={
        primary_cta || secondary_cta ? (
          <ButtonsContainer>
            {primary_cta ? <PrimaryButton {...button(primary_cta)} /> : null}
            {secondary_cta ? <TertiaryButton {...button(secondary_cta)} /> : null}
          </ButtonsContainer>
        ) : undefined
      }
      testID={TEST_ID}
    />
  );
}

/** What a button does: whatever isn't known, or isn't there, leads back. */
function useFollowAction(navigation: PointsNavigation) {
  // useOpener is the hook, and the function it returns is not. That lets a route be picked inside
  // the switch below, where calling a hook such as useOpenRoute would break the rules of hooks.
  const opener = useOpener();
  // Where opener yields nothing for a route, goBack takes its place, so a button is never left
  // without a handler.
  return (action?: string): (() => void) => {
    switch (action) {
      // The labels must match the back end's strings exactly, case included, or the action falls
      // through to going back.
      case 'RewardsOffersScreen':
        return (
          opener([
            'Rewards',
            { screen: 'RewardsOffersScreen', params: { navigateHomeOnBack: true } },
          ]) ?? navigation.goBack
        );
      // The target is nested: the WalletLanding screen within WalletTab, within Landing.
      case 'WalletLanding':
        return (
          opener(['Landing', { screen: 'WalletTab', params: { screen: 'WalletLanding' } }]) ??
          navigation.goBack
        );
      case 'DDAHowItWorks':
        return opener(['CrossSell', { screen: 'DDAHowItWorks' }]) ?? navigation.goBack;
      default:
        return navigation.goBack;
    }
  };
}

/**
 * Derived from the endpoint's type, so the cards below follow any change to the response.
 */
type Content = NonNullable<RewardsInterstitial['content']>;

interface FtuxCardProps {
  card: NonNullable<Content['content_items']>[number];
  /**
   * The place in the list, counted from 0; it names the card's box in tests.
   */
  index: number;
  product: ProductName;
}

/**
 * One card of the campaign. The title is always rendered, while the icon and the description leave
 * no gap when they are missing, since the box spaces only the children it has.
 */
function FtuxCard({ card, index, product }: FtuxCardProps) {
  // Built on the card's own ID, for the parts inside; the outer box goes by index instead, so a
  // card can also be found by its position.
  const testID = `points-ftux-card-${card.id}`;
  return (
    <Box alignItems="center" marginHorizontal="xxl" gap="xs" testID={`points-ftux-card-${index}`}>
      {isIcon(card.icon) ? (
        <VANTUIcon name={card.icon} size="xxl" product={product} testID={`${testID}-icon`} />
      ) : null}
      <Text variant="title-m-bold-corvel" textAlign="center" testID={`${testID}-title`}>
        {card.title}
      </Text>
      {card.description ? (
        <Text
          variant="body-m-regular"
          color="contentTertiary"
          textAlign="center"
          testID={`${testID}-subtitle`}
        >
          {card.description}
        </Text>
      ) : null}
    </Box>
  );
}

/**
 * Narrows a string from the back end to an icon this app has. An unknown name gives false and the
 * card goes without an icon; a missing one is looked up as an empty string.
 */
const isIcon = (name = ''): name is IconName => name in ICONS;
