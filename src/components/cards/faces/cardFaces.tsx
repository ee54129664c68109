import type { ReactNode } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import {
  type OverlayOpacityStyle,
  PressableCardImage,
} from 'vantu-ui/molecules/paymentCards/PressableCardImage';
import { TouchBoundary } from 'vantu-ui/molecules/paymentCards/TouchBoundary';
import type { TagProps } from 'vantu-ui/molecules/Tag';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/wallet/strings';
import type { CardArtProps } from '../art/CardArtwork';
import {
  BlueSquiggleCardBack,
  RetailCardBack,
  RetailCardFront,
  TamloBlueSquiggleCardFront,
  TamloDarkSquiggleCardFront,
} from '../art/ownCards';

type Design = {
  Front: (size: CardArtProps) => ReactNode;
  Back: (size: CardArtProps) => ReactNode;
  front: Look;
  frozen: Look;
};
type Look = { analytics: AnalyticsPair; testID: string; tagTestID: string };

const RETAIL = {
  Back: RetailCardBack,
  front: {
    analytics: ['RetailCardFront'],
    testID: 'retail-card-front',
    tagTestID: 'retail-card-frozen-status-tag-unfrozen',
  },
  frozen: {
    analytics: ['BlueCardFrozen'],
    testID: 'blue-card-frozen',
    tagTestID: 'blue-card-frozen-status-tag',
  },
} satisfies Omit<Design, 'Front'>;

const FIRST_RETAIL: Design = { ...RETAIL, Front: RetailCardFront };
const LATER_RETAIL: Design = { ...RETAIL, Front: TamloDarkSquiggleCardFront };

const STANDARD: Design = {
  Front: TamloBlueSquiggleCardFront,
  Back: BlueSquiggleCardBack,
  front: {
    analytics: ['TamloBlueSquiggleCardFront'],
    testID: 'tamlo-blue-squiggle-card-front',
    tagTestID: 'tamlo-blue-squiggle-card-frozen-status-tag-unfrozen',
  },
  frozen: {
    analytics: ['TamloBlueCardFrozen'],
    testID: 'tamlo-blue-card-frozen',
    tagTestID: 'tamlo-blue-card-frozen-status-tag',
  },
};

/** Cards sold in stores; every other card of the account looks the same. */
const RETAIL_DESIGNS = new Map([
  ['vantu_physical_in_store_fall_2022', FIRST_RETAIL],
  ['vantu_retail_winter_2022', FIRST_RETAIL],
  ['vantu_retail_v3', LATER_RETAIL],
  ['vantu_retail_spring_2023', LATER_RETAIL],
  ['vantu_retail_fall_2023_flatwhite_v6', LATER_RETAIL],
  ['vantu_retail_fall_2023_shell_v5', LATER_RETAIL],
  ['vantu_retail_fall_2023_flatcolor_v7', LATER_RETAIL],
  ['vantu_retail_spring_2024_v8', LATER_RETAIL],
  ['vantu_retail_spring_2025_v9', LATER_RETAIL],
]);

const designOf = (cardProductToken: string | undefined): Design | undefined =>
  cardProductToken ? (RETAIL_DESIGNS.get(cardProductToken) ?? STANDARD) : undefined;

interface CardFaceProps extends CardArtProps {
  cardProductToken?: string;
}
type CoveredFaceProps = CardFaceProps & { overlayOpacityStyle?: OverlayOpacityStyle };

/** The front alone, for a picture that has its own press and its own tag. */
export function CardFrontArt({ cardProductToken, ...size }: CardFaceProps) {
  const design = designOf(cardProductToken);
  return design ? <design.Front {...size} /> : null;
}

const frozenTag = (testID: string, more?: Partial<TagProps>): TagProps => ({
  label: templateTs1('tamloCardFrozenTagText'),
  iconName: 'CardFreeze',
  reverse: true,
  testID,
  ...more,
});

export function CardFront({ cardProductToken, overlayOpacityStyle, ...size }: CoveredFaceProps) {
  const design = designOf(cardProductToken);
  if (!design) return null;
  const { Front, front } = design;
  return (
    <TouchBoundary>
      <PressableCardImage
        {...size}
        CardImageNode={() => <Front {...size} />}
        {...(overlayOpacityStyle && {
          overlay: true,
          overlayOpacityStyle,
          tag: frozenTag(front.tagTestID),
        })}
        analytics={front.analytics}
        testID={front.testID}
      />
    </TouchBoundary>
  );
}

export function CardFrozen({ cardProductToken, overlayOpacityStyle, ...size }: CoveredFaceProps) {
  const design = designOf(cardProductToken);
  if (!design) return null;
  const { Front, frozen } = design;
  return (
    <PressableCardImage
      {...size}
      CardImageNode={() => <Front {...size} />}
      overlay
      overlayOpacityStyle={overlayOpacityStyle}
      tag={frozenTag(frozen.tagTestID, { textVariant: 'title-xs-medium' })}
      analytics={frozen.analytics}
      testID={frozen.testID}
    />
  );
}

export function CardBack({ cardProductToken, ...size }: CardFaceProps) {
  const design = designOf(cardProductToken);
  return design ? <design.Back {...size} /> : null;
}

/** What is written on the light backs. */
export const getCardBackFontColor = (): ColorKey => 'accentAExtraDark';
