/*
 * Lists the shape, shadow and size variants of cards, with the showcase ones built on the shared
 * rounded rectangle and shadow styles.
 */
import { STYLES } from './styles';

const { roundRect, shadow } = STYLES.styles;
const showcaseDefaults = { ...roundRect, ...shadow, borderWidth: 0 };

/**
 * The explicit undefined values in v2 clear the 202 and 184 of its defaults when spread over them;
 * omitted keys would not.
 */
export const CARDS = {
  cardVariants: {
    defaults: { borderRadius: 16 },
    elevated: shadow,
    flat: {},
  },
  showcaseCarouselCardVariants: {
    defaults: showcaseDefaults,
    l: { height: 320, width: 350 },
    s: { height: 286, width: 174 },
  },
  showcaseSingleCardVariants: {
    defaults: showcaseDefaults,
    xl: { height: 460 },
    l: { height: 350 },
    m: { height: 240 },
    s: { height: 180 },
    xs: { height: 100 },
  },
  showcaseSingleCardMiniVariants: {
    defaults: { ...shadow, borderRadius: roundRect.borderRadius, height: 202, minHeight: 184 },
    v2: { height: undefined, minHeight: undefined },
  },
};
