import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { useSafeInsets } from '../../hooks/useSafeInsets';

interface DynamicSizingWrapperProps {
  enableDynamicSizing?: boolean;
  /** Stays in place where the content is too high for the window and scrolls. */
  header?: ReactNode;
  children: ReactNode;
}

/** Measures the content where the sheet takes its height from it. */
export function DynamicSizingWrapper(props: DynamicSizingWrapperProps) {
  const { enableDynamicSizing, header, children } = props;
  const { bottom } = useSafeInsets();
  if (!enableDynamicSizing) {
    return (
      <>
        {header}
        {children}
      </>
    );
  }
  return (
    <BottomSheetScrollView
      contentContainerStyle={{ paddingBottom: bottom }}
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={header ? [0] : undefined}
    >
      {header}
      {children}
    </BottomSheetScrollView>
  );
}
