/*
 * Turns what is known of a customer into the ordered list of carousel slides, with no hooks and no
 * state. It starts with a general slide, adds at most one about the credit card, at most one about
 * cash, and two more for wallet users. The helper slide fills in texts and icon from a name, and
 * link adds a button if there is a handler for it. Both are spread into one object, so a slide
 * without a handler is still shown, just without its button.
 */
import type { IconName } from 'vantu-ui/icons/icons';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Without the percent sign. */
const CASH_BACK_PERCENTAGE_DEFAULT = '1.5';
/**
 * Fills the titles, unless a slide is given another percentage.
 */
const CASH_BACK_PERCENTAGE_GROVANE = '3';
/**
 * Used in the title of cc-grvplus and in the button of cc-no-grvplus, which advertises the same
 * rate.
 */
const CASH_BACK_PERCENTAGE_GROVANE_PLUS = '5';

type Holder = {
  hasCreditCard: boolean;
  /** Of the credit card. */
  isGrovanePlus?: boolean;
  /**
   * Only CASH_REWARDS and GROVANE_SPEND make a difference here; any other value, or none, gets no
   * slide of its own.
   */
  cardType?: string;
  isPreapproved: boolean;
  hasChecking: boolean;
  hasWallet: boolean;
};

/** What a slide's button leads to; absent while that isn't there. */
export type SlideActions = Record<
  'openGrovanePlus' | 'openCardOffer' | 'openOffers' | 'offerChecking',
  (() => void) | undefined
>;

type RewardsInfoCarouselItem = {
  /**
   * Has to be unique within the list, and ends up in test IDs.
   */
  key: string;
  title: string;
  subtitle: string;
  /** The name of a picture among the app's resources on the web. */
  picture: string;
  /** Where the picture can't be had. */
  icon: IconName;
  /**
   * Left out altogether when there is no handler, which is what the screen checks before it
   * renders a button.
   */
  tappableText?: { label: string; onPress: () => void };
};

/** A slide for each way in which this customer earns rewards, or could. */
export function getRewardsInfoSlides(
  holder: Holder,
  actions: SlideActions,
): RewardsInfoCarouselItem[] {
  const { hasCreditCard, isGrovanePlus, cardType, isPreapproved, hasChecking, hasWallet } = holder;
  // Shown to everyone, so the list is never empty. Its title is given 3 and its subtitle 1.5.
  const slides = [slide('earn-points-grovane', 'EarnPointsGrovane', 'earn-points-at-grovane')];
  const cardPicture = 'grovane-percent-offer-cc';
  const cashPicture = 'grovane-percent-offer-cash';

  // The order matters: a holder of CASH_REWARDS with Grovane Plus gets cc-grvplus alone and isn't
  // offered what they already have. A card of another type without Plus matches no branch,
  // preapproved or not.
  if (hasCreditCard && isGrovanePlus) {
    const percentage = CASH_BACK_PERCENTAGE_GROVANE_PLUS;
    slides.push(slide('cc-grvplus', 'CCGrovanePlus', cardPicture, { percentage }));
  } else if (hasCreditCard && cardType === 'CASH_REWARDS') {
    slides.push({
      ...slide('cc-no-grvplus', 'CCNoGrovanePlus', cardPicture),
      ...link(
        templateTs1('rewardsInfoCarouselCCNoGrovanePlusCTA', {
          percentage: CASH_BACK_PERCENTAGE_GROVANE_PLUS,
        }),
        actions.openGrovanePlus,
      ),
    });
  } else if (!hasCreditCard && isPreapproved) {
    slides.push({
      ...slide('cc-preapproved', 'CashRewardsPreapproved', cardPicture),
      ...link(
        templateTs1('rewardsInfoCarouselCashRewardsPreapprovedTappableText'),
        actions.openCardOffer,
      ),
    });
  }

  // Checking wins over the rest. Without it, add-cash goes to those with no card or with
  // GROVANE_SPEND, so a CASH_REWARDS holder without checking sees neither slide.
  if (hasChecking) {
    slides.push({
      ...slide('cash-rewards', 'CashRewards', cashPicture),
      ...link(templateTs1('rewardsInfoCarouselCashRewardsTappableText'), actions.openOffers),
    });
  } else if (!hasCreditCard || cardType === 'GROVANE_SPEND') {
    slides.push({
      ...slide('add-cash', 'AddCash', cashPicture),
      ...link(templateTs1('rewardsInfoCarouselAddCashTappableText'), actions.offerChecking),
    });
  }

  // Independent of the branches above, and always at the end.
  if (hasWallet) {
    slides.push(
      slide('wallet-points', 'WalletPoints', 'earn-points-with-wallet'),
      slide('limited-offers', 'LimitedOffers', 'limited-time-offers'),
    );
  }
  return slides;
}

/**
 * The keys are also the middle of the string keys: AddCash leads to
 * rewardsInfoCarouselAddCashTitle and rewardsInfoCarouselAddCashSubtitle. A new name needs both
 * strings. Using satisfies checks the icons while keeping the exact keys for SlideName.
 */
const ICONS = {
  AddCash: 'GenericMoney',
  CCGrovanePlus: 'CardCard',
  CCNoGrovanePlus: 'CardCard',
  CashRewards: 'GenericMoney',
  CashRewardsPreapproved: 'CardCard',
  EarnPointsGrovane: 'GenericRewardsBadge',
  LimitedOffers: 'CashControlPointsFire',
  WalletPoints: 'TabBarWalletInactive',
} as const satisfies Record<string, IconName>;
type SlideName = keyof typeof ICONS;

/** Titles speak of Grovane, and subtitles of everywhere else. */
const slide = (
  key: string,
  name: SlideName,
  picture: string,
  { percentage = CASH_BACK_PERCENTAGE_GROVANE } = {},
): RewardsInfoCarouselItem => ({
  key,
  title: templateTs1(`rewardsInfoCarousel${name}Title`, { percentage }),
  subtitle: templateTs1(`rewardsInfoCarousel${name}Subtitle`, {
    percentage: CASH_BACK_PERCENTAGE_DEFAULT,
  }),
  picture,
  icon: ICONS[name],
});

/**
 * Gives undefined when there is no handler. Spreading undefined adds no fields, so callers can
 * spread the result without checking it.
 */
const link = (label: string, onPress: (() => void) | undefined) =>
  onPress && { tappableText: { label, onPress } };
