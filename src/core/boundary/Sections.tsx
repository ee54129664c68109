import { Card } from 'vantu-ui/molecules/cards/Card';
import { LoadFailedMessage } from '@/core/layout/LoadFailedMessage';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { eachInBoundary } from './Boundary';
import { readAllAnew } from './readAllAnew';

/** The cards of a page: where one can't be drawn, it says so in its place, and the others are there. */
export const Sections = eachInBoundary(SectionFailed);

function SectionFailed() {
  const dispatch = useAppDispatch();
  return (
    <Card marginBottom="m" testID="section-failed">
      <LoadFailedMessage
        title={templateTs1('sectionFailedTitle')}
        text={templateTs1('sectionFailedText')}
        onRetry={() => dispatch(readAllAnew())}
        testID="section-failed-message"
      />
    </Card>
  );
}
