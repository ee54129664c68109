import { useEffect, useEffectEvent, useState } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CouponOffer, TileOffer } from '@/domain/rewards/endpoints';
import { CardsSection } from '../CardsSection';
import { RewardsOffersCouponSheet } from './RewardsOffersCouponSheet';
import { RewardsTileOfferSheet } from './RewardsTileOfferSheet';
import { usePromosCarouselCards } from './usePromosCarouselCards';
import './strings';

type Props = {
  /** The one that a link names opens by itself, if it's among them. */
  askedId?: string;
  onAskedOpened: () => void;
};

/** What the customer gets for a while, each explained by a sheet or a page. */
export function PromosCarousel({ askedId, onAskedOpened }: Props) {
  const { cards, promotions, ...section } = usePromosCarouselCards({
    automaticMarkSeenOnAppBackground: true,
  });
  const couponSheet = useSheet();
  const tileSheet = useSheet();
  const [coupon, setCoupon] = useState<CouponOffer>();
  const [tile, setTile] = useState<TileOffer>();

  const openingOf = (id: string) => {
    const offered = promotions.coupons.find(({ offer_id }) => offer_id === id);
    if (offered) {
      return () => {
        setCoupon(offered);
        couponSheet.openSheet();
      };
    }
    const tileOffered = promotions.tiles.find(({ tile_offer_id }) => tile_offer_id === id);
    if (!tileOffered) return undefined;
    return () => {
      setTile(tileOffered);
      tileSheet.openSheet();
    };
  };
  const openAsked = useEffectEvent(() => {
    const open = askedId && openingOf(askedId);
    if (!open) return;
    open();
    onAskedOpened();
  });
  useEffect(() => {
    if (askedId && !section.isLoading) openAsked();
  }, [askedId, section.isLoading]);

  return (
    <>
      <CardsSection
        {...section}
        title={templateTs1('promoTilesCarouselTitle')}
        cards={cards.map((card) => ({ ...card, onPress: openingOf(card.id) }))}
        name="Promos Carousel"
        testID="promo-tiles-carousel"
      />
      <RewardsOffersCouponSheet {...couponSheet} offer={coupon} />
      <RewardsTileOfferSheet actionSheetRef={tileSheet.actionSheetRef} offer={tile} />
    </>
  );
}
