/*
 * Shows a friend the invitation's offer and the account's benefits as two slides in the common
 * landing frame. The offer slide takes its texts from the props, while the account slide takes
 * them from the string table. The carousel's own pagination is off; separate dots stand in the
 * footer, tied to it by a ref in one direction and by `slideIndex` in the other. The button below
 * belongs to both slides.
 */
import { useRef, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { CarouselPagination } from 'vantu-ui/molecules/carousel/CarouselPagination';
import type { CarouselHandle } from 'vantu-ui/molecules/carousel/carouselProps';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { Carousel } from 'vantu-ui/organisms/interstitial/Carousel';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { RefereeDisclaimerBullet } from '@/domain/referAFriend/endpoints';
import {
  ReferAFriendLandingInterstitial,
  ReferAFriendPicture,
} from './ReferAFriendLandingInterstitial';
import {
  BankingReferAFriendSlideOneDisclaimer,
  BankingReferAFriendSlideTwoDisclaimer,
} from './slideDisclaimers';

/**
 * Also the prefix for the benefits, as in `refer-a-friend-landing-fees`.
 */
const TEST_ID = 'refer-a-friend-landing';

/**
 * Only the press handler is required; the offer's texts may be missing, and the slide still
 * renders.
 */
interface BankingReferAFriendLandingViewProps {
  onPrimaryButtonPress: () => void;
  title?: string;
  subtitle?: string;
  disclaimerHeader?: string;
  disclaimerBullets?: RefereeDisclaimerBullet[];
}

/** First what the friend's invitation brings, then what the account does. */
export function BankingReferAFriendLandingView(props: BankingReferAFriendLandingViewProps) {
  // Lets the dots scroll the carousel; it is null until the carousel has mounted, hence the `?.`
  // on use.
  const carousel = useRef<CarouselHandle>(null);
  // Follows the carousel through `onIndexChange`. Pressing a dot only asks for a scroll and
  // doesn't set this, so the selected dot reflects what the carousel reports.
  const [slideIndex, setSlideIndex] = useState(0);
  // The dots take their number and their accessibility labels from this array, so a further slide
  // needs only an entry here. With two entries, the indexes are 0 and 1.
  const slides = [
    {
      name: templateTs1('bankingReferAFriendLandingFirstDot'),
      content: <OfferSlide {...props} />,
    },
    { name: templateTs1('bankingReferAFriendLandingSecondDot'), content: <AccountSlide /> },
  ];
  return (
    <ReferAFriendLandingInterstitial
      BodyComponent={
        <Carousel
          ref={carousel}
          flex={undefined}
          marginHorizontal="none"
          itemsData={slides}
          renderItem={({ item }) => item.content}
          onIndexChange={setSlideIndex}
          includePagination={false}
          testID={TEST_ID}
        />
      }
      TopFooterComponent={
        <Box marginBottom="xs">
          <CarouselPagination
            total={slides.length}
            selectedIndex={slideIndex}
            onPress={(index) => carousel.current?.scrollTo(index)}
            getPaginationItemAccessibilityLabel={(index) => slides[index]?.name ?? ''}
            paginationMargin="none"
            testID={TEST_ID}
          />
        </Box>
      }
      primaryButtonText={templateTs1('bankingReferAFriendLandingButton')}
      primaryButtonAnalytics={['BankingReferAFriendLandingContinueButton']}
      onPrimaryButtonPress={props.onPrimaryButtonPress}
      testID={TEST_ID}
    />
  );
}

/**
 * A missing title becomes an empty string, while a missing subtitle is passed on as undefined.
 */
const OfferSlide = (props: BankingReferAFriendLandingViewProps) => (
  <>
    <ReferAFriendPicture />
    <Headline size="large" title={props.title ?? ''} subtitle={props.subtitle} />
    <BankingReferAFriendSlideOneDisclaimer
      disclaimerTitle={props.disclaimerHeader}
      disclaimerBullets={props.disclaimerBullets}
    />
  </>
);

/**
 * Needs no props, since nothing here depends on the invitation.
 */
const AccountSlide = () => (
  <>
    <Headline size="large" title={templateTs1('bankingReferAFriendLandingAccountTitle')} />
    <BulletPlatter items={getAccountBenefits()} testID={`${TEST_ID}-benefits`} />
    <BankingReferAFriendSlideTwoDisclaimer />
  </>
);

/**
 * A function and not a constant, so the strings are looked up at render and not while modules are
 * still loading. `as const` keeps each icon name a literal type.
 */
const getAccountBenefits = () => [
  {
    id: 'fees',
    icon: { name: 'GenericNoFees' } as const,
    title: templateTs1('bankingReferAFriendLandingFeesTitle'),
    subtitle: templateTs1('bankingReferAFriendLandingFeesText'),
    testID: `${TEST_ID}-fees`,
  },
  {
    id: 'payday',
    icon: { name: 'MoneyMovementMoneyIn' } as const,
    title: templateTs1('bankingReferAFriendLandingPaydayTitle'),
    subtitle: templateTs1('bankingReferAFriendLandingPaydayText'),
    testID: `${TEST_ID}-payday`,
  },
  {
    id: 'rewards',
    icon: { name: 'GenericRewardsBadge' } as const,
    title: templateTs1('bankingReferAFriendLandingRewardsTitle'),
    subtitle: templateTs1('bankingReferAFriendLandingRewardsText'),
    testID: `${TEST_ID}-rewards`,
  },
];
