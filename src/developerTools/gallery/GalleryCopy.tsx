import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { DealBanner } from 'vantu-ui/molecules/DealBanner';
import { config } from '@/core/settings/config';
import { GallerySample } from './GallerySample';

const TITLE = 'How much would you like to move?';
const SUBTITLE = 'It arrives within a few minutes, also on weekends.';
const openTerms = () => openUrlInBrowser(config.TAMLO_POINTS_TERMS_AND_CONDITIONS);

export const GalleryCopy = () => (
  <>
    <GallerySample label="Title">
      <CopyHeader title={TITLE} />
    </GallerySample>
    <GallerySample label="Eyebrow, title and subtitle">
      <CopyHeader eyebrow="Step 1 of 3" title={TITLE} subtitle={SUBTITLE} />
    </GallerySample>
    <GallerySample label="Centred, in another size and colour">
      <CopyHeader
        alignCenter
        title={TITLE}
        titleVariant="title-xl-bold-corvel"
        subtitle={SUBTITLE}
        subtitleColor="accentA"
      />
    </GallerySample>
    <GallerySample label="Deal banner, with and without a link">
      <DealBanner
        bannerText="Get $10 in points when you spend $50."
        bannerLinkText="See terms"
        onLinkPress={openTerms}
        iconColor="accentA"
        testID="deal"
      />
      <DealBanner bannerText="Free delivery today." iconColor="accentB" />
    </GallerySample>
  </>
);
