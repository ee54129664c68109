import { useAccessibilityAnnouncement } from 'vantu-ui/accessibility/useAccessibilityAnnouncement';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { InformationWithFooterTemplate } from 'vantu-ui/templates/InformationWithFooterTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DisputeScreenProps } from './routes';

/** What the back end answered to the form. */
export function TransactionDisputeInfoScreen({
  route,
  navigation,
}: DisputeScreenProps<'TransactionDisputeInfo'>) {
  const { status, title, message } = route.params;
  useAccessibilityAnnouncement({ stringToAnnounce: title, shouldAnnounce: true });
  return (
    <InformationWithFooterTemplate
      image={
        <VANTUIcon
          name={status === 'SUBMITTED' ? 'GenericCheckCircle' : 'GenericInfo'}
          size="huge"
        />
      }
      title={title}
      subtitle={message}
      buttonText={templateTs1('done')}
      buttonOnPress={() => navigation.getParent()?.goBack()}
      testID="dispute-info"
    />
  );
}
