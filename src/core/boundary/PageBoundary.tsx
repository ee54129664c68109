import { type PropsWithChildren, useState } from 'react';
import { useRepeatFailedReads } from '@/core/api/repeatFailedReads';
import { ScreenLoading } from '@/core/navigation/ScreenLoading';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { Boundary } from './Boundary';
import { readAllAnew } from './readAllAnew';

/** Around a page: where that can't be drawn, its header and what is around it stay. */
export const PageBoundary = ({ children }: PropsWithChildren) => (
  <Boundary Fallback={PageFailed}>{children}</Boundary>
);

/** It may have been moving money, so this says nothing of what became of that. */
function PageFailed() {
  const dispatch = useAppDispatch();
  const retry = useRepeatFailedReads(() => dispatch(readAllAnew()));
  const [isBusy, setIsBusy] = useState(false);
  return (
    <ScreenLoading
      hasFailed={!isBusy}
      reason={templateTs1('screenBroken')}
      onRetry={() => {
        setIsBusy(true);
        void retry();
      }}
    />
  );
}
