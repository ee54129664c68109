/*
 * Draws a segmented control over one page and keeps the selected index in its own state. The
 * children are checked at each render: they have to be ViewPagerItems, and as many as there are
 * options, so that an option and its page share an index. A page that is left is unmounted and
 * loses its state; what must outlast it belongs above the pager.
 */
import { Children, isValidElement, type PropsWithChildren, type ReactNode, useState } from 'react';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { SegmentedControl, type SegmentedControlProps } from 'vantu-ui/molecules/SegmentedControl';

interface ViewPagerProps extends Omit<SegmentedControlProps, 'selectedIndex' | 'onOptionChange'> {
  /** One `ViewPagerItem` for each option. */
  children: ReactNode;
  /**
   * Read on the first render only; a later change doesn't move the tabs.
   */
  initialIndex?: number;
  onPageChange?: (index: number) => void;
  containerProps?: BoxProps;
  segmentedControlBoxProps?: BoxProps;
}

/** Tabs over their pages, of which only the selected one is mounted. */
export function ViewPager(props: ViewPagerProps) {
  const {
    children,
    initialIndex = 0,
    onPageChange,
    containerProps,
    segmentedControlBoxProps,
    ...control
  } = props;
  const [index, setIndex] = useState(initialIndex);
  const pages = pagesOf(children, control.options.length);
  const select = (next: number) => {
    onPageChange?.(next);
    setIndex(next);
  };
  return (
    <Box flex={1} maxWidth="100%" {...containerProps}>
      <Box marginBottom="xl" {...segmentedControlBoxProps}>
        <SegmentedControl {...control} selectedIndex={index} onOptionChange={select} />
      </Box>
      <Box flex={1} role="tabpanel" aria-label={control.options[index]}>
        {pages[index]}
      </Box>
    </Box>
  );
}

function pagesOf(children: ReactNode, optionCount: number) {
  // toArray leaves out null and booleans, and the filter leaves out bare text, so with two options
  // one page and a false count as 1 and throw below. A fragment isn't opened, so pages inside one
  // are refused.
  const pages = Children.toArray(children).filter(isValidElement);
  if (pages.some(({ type }) => type !== ViewPagerItem)) {
    throw new Error('ViewPager: All children must be wrapped in a ViewPagerItem component.');
  }
  if (pages.length !== optionCount) {
    throw new Error(
      `ViewPager: The number of children (${pages.length}) must match the number of options (${optionCount})`,
    );
  }
  return pages;
}

/** One page of a `ViewPager`. */
export const ViewPagerItem = ({ children }: PropsWithChildren) => <Box flex={1}>{children}</Box>;
