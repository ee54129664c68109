import {
  createContext,
  type PropsWithChildren,
  useContext,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';

type Page = { hasTitle: boolean; claimFirst: () => (() => void) | undefined };

/** Where a heading stands: on a page, or in a place that gives it its level. */
const HeadingPlace = createContext<Page | number>(2);

/** For a page's header. */
export const HeadingsOfLevel = ({ level, children }: PropsWithChildren<{ level: number }>) => (
  <HeadingPlace value={level}>{children}</HeadingPlace>
);

/** For what stands below the header. Where that has no title, the first heading names the page. */
export function PageHeadings({ hasTitle, children }: PropsWithChildren<{ hasTitle: boolean }>) {
  const isClaimed = useRef(false);
  const [claimFirst] = useState(() => () => {
    if (isClaimed.current) return undefined;
    isClaimed.current = true;
    return () => {
      isClaimed.current = false;
    };
  });
  return <HeadingPlace value={{ hasTitle, claimFirst }}>{children}</HeadingPlace>;
}

/** For what stands below a section's own heading: each heading there is one level lower. */
export function SectionHeadings({ children }: PropsWithChildren) {
  const place = useContext(HeadingPlace);
  return <HeadingPlace value={typeof place === 'number' ? place + 1 : 3}>{children}</HeadingPlace>;
}

/** A page has one heading of the first level, by which people who listen know it. */
export function useHeadingLevel(isHeading = true): number | undefined {
  const place = useContext(HeadingPlace);
  const [isFirst, setIsFirst] = useState(true);
  const isUntitledPage = typeof place !== 'number' && !place.hasTitle;
  const claimFirst = isHeading && isUntitledPage ? place.claimFirst : undefined;
  useLayoutEffect(() => {
    // A change here has the whole new screen finished in one go, in which nobody is served.
    if (!claimFirst) return;
    const release = claimFirst();
    setIsFirst(release !== undefined);
    return release;
  }, [claimFirst]);
  if (!isHeading) return undefined;
  if (typeof place === 'number') return place;
  return isFirst && isUntitledPage ? 1 : 2;
}
