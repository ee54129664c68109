import type { ReactNode, Ref, RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import type { BoxStyleProps } from '../../atoms/Box';
import type { SpacingKey } from '../../theme/spacing';

export interface CarouselScrollOptions {
  /** The carousel moves by itself, not for a customer. */
  autoScroll?: boolean;
  /** The place in the strip of a looping carousel to go to. */
  rawDisplayIndex?: number;
}

export interface CarouselHandle {
  scrollTo: (index: number, options?: CarouselScrollOptions) => void;
  /** Marks another item without moving there. */
  setIndex: (index: number) => void;
  getIndex: () => number;
}

export type CarouselScrollViewRef = RefObject<ScrollViewInstance | null>;

/** One width for all items, or one for each. */
export type CarouselItemWidth = number | readonly number[];

type Margins = Pick<BoxStyleProps, 'marginTop' | 'marginBottom' | 'marginHorizontal'>;

export interface CarouselPaginationLook {
  paginationColor?: 'light' | 'dark';
  paginationMargin?: SpacingKey;
  getPaginationItemAccessibilityLabel?: (index: number, total: number) => string;
}

export interface CarouselVariantProps<Item> extends Margins, CarouselPaginationLook {
  /** An item's own `analytics` pair is reported with each swipe that ends on it. */
  data: readonly Item[];
  renderItem: (params: { item: Item; index: number }) => ReactNode;
  /** A single width shrinks to the strip's, where that is less. */
  itemWidth: CarouselItemWidth;
  height?: number;
  gap?: SpacingKey;
  /** Room before the first item and after the last one. */
  paddingHorizontal?: SpacingKey;
  autoScroll?: boolean;
  /** Keeps a swipe from moving on by more than one item. */
  singleAdvance?: boolean;
  includePagination?: boolean;
  /** For items without a control: the strip itself takes the focus, and the arrow keys move it. */
  focusable?: boolean;
  analytics?: AnalyticsPair;
  onIndexChange?: (index: number) => void;
  /** The item that shows first. */
  initialIndex?: number;
  /** Keeps the carousel still and without dots; with no items yet, a placeholder stands for them. */
  isLoading?: boolean;
  /** For a parent that draws the dots itself. */
  setParentScrollViewRef?: (ref: CarouselScrollViewRef) => void;
  setParentSelectedIndex?: (index: number) => void;
  testID?: string;
  ref?: Ref<CarouselHandle>;
}

export interface SnappingOptions {
  itemOffsets: readonly number[];
  paddingStart: number;
  singleAdvance?: boolean;
}

export interface MouseDragOptions {
  scrollViewRef: CarouselScrollViewRef;
  isMoving: boolean;
  hold: () => void;
  /** Told where the strip was left, and whether it was drawn on (1), back (-1) or hardly at all. */
  release: (offset: number, direction: number) => void;
}
