import {
  type FocusEvent,
  memo,
  type RefObject,
  startTransition,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { flushSync } from 'react-dom';
import type { ScrollViewInstance } from 'react-native';
import { FONT_FAMILY } from '../../theme/typography';
import { useDesignTheme } from '../../theme/useDesignTheme';
import type { EndlessListProps } from './endlessListProps';

/** More rows than a phone shows, and few enough to be drawn at once. */
export const BLOCK_LENGTH = 20;

interface RowBlockProps<Item> {
  /** The rows of this block. */
  items: readonly Item[];
  firstIndex: number;
  hasLastRow: boolean;
  renderItem: EndlessListProps<Item>['renderItem'];
  keyExtractor: EndlessListProps<Item>['keyExtractor'];
  describeItem: EndlessListProps<Item>['describeItem'];
  scrollView: RefObject<ScrollViewInstance | null>;
}

/**
 * Some rows of a long list. Far out of sight only their words are left: they take the same room, the
 * browser finds them, screen readers read them, and the row that Tab gets to is drawn.
 */
function RowBlockOnce<Item>(props: RowBlockProps<Item>) {
  const { items, firstIndex, hasLastRow, renderItem, keyExtractor, describeItem, scrollView } =
    props;
  const { colors } = useDesignTheme();
  const { block, rowHeight, draw } = useNearRows(scrollView, Boolean(describeItem));
  const isDrawn = rowHeight === undefined;
  const words = {
    tabIndex: 0,
    style: {
      height: rowHeight,
      overflow: 'hidden',
      color: colors.contentSecondary,
      fontFamily: FONT_FAMILY.INTER_REGULAR,
    },
    onFocus: ({ currentTarget: row }: FocusEvent) => {
      flushSync(draw);
      row.querySelector<HTMLElement>('[tabindex="0"], button, a')?.focus();
    },
  };
  return (
    <div ref={block}>
      {items.map((item, index) => (
        <div
          key={keyExtractor(item, firstIndex + index)}
          {...(isDrawn ? ROW : { ...ROW, ...words })}
        >
          {isDrawn
            ? renderItem(item, firstIndex + index, hasLastRow && index === items.length - 1)
            : describeItem?.(item)}
        </div>
      ))}
    </div>
  );
}

const ROW = { role: 'listitem', style: { display: 'flex', flexDirection: 'column' } } as const;

/** A page that is added to the list leaves the rows before it as they are. */
export const RowBlock = memo(
  RowBlockOnce,
  ({ items, ...drawn }, { items: wantedItems, ...wanted }) =>
    items.length === wantedItems.length &&
    items.every((item, index) => item === wantedItems[index]) &&
    Object.entries(wanted).every(([name, value]) => value === drawn[name as keyof typeof drawn]),
) as typeof RowBlockOnce;

/** Of a row that was never drawn. */
const USUAL_ROW_HEIGHT = 72;

/** How far from what is in sight rows are drawn, as a share of it. */
const MARGIN = '150%';

/** Tells how high to leave each row of a block as long as none needs to be drawn. */
function useNearRows(scrollView: RowBlockProps<unknown>['scrollView'], mayBeLeftOut: boolean) {
  const block = useRef<HTMLDivElement>(null);
  const [rowHeight, setRowHeight] = useState(mayBeLeftOut ? USUAL_ROW_HEIGHT : undefined);

  // Rows that come in sight of the customer at once are there from the start.
  useLayoutEffect(() => {
    if (block.current && block.current.getBoundingClientRect().top < window.innerHeight) {
      setRowHeight(undefined);
    }
  }, []);

  useEffect(() => {
    const element = block.current;
    if (!mayBeLeftOut || !element) return;
    const observer = new IntersectionObserver(
      (entries) => {
        const isNear = entries.at(-1)?.isIntersecting;
        // A list under another screen has no height, and a row with the focus must keep it.
        const isInUse = !element.offsetHeight || element.contains(document.activeElement);
        if (!isNear && isInUse) return;
        const height = element.offsetHeight / element.childElementCount;
        startTransition(() => setRowHeight(isNear ? undefined : height));
      },
      {
        root: scrollView.current?.getScrollableNode() as unknown as Element,
        rootMargin: `${MARGIN} 0px`,
      },
    );
    observer.observe(element);
    return () => observer.disconnect();
  }, [mayBeLeftOut, scrollView]);

  return { block, rowHeight, draw: () => setRowHeight(undefined) };
}
