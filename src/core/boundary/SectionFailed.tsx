import { Card } from 'vantu-ui/molecules/cards/Card';
import { LoadFailedMessage } from '@/core/layout/LoadFailedMessage';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { readAllAnew } from './readAllAnew';
import './strings';

/** Stands in for a card that can't be drawn. */
export function SectionFailed() {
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
