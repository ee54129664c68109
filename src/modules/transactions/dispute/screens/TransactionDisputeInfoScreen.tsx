/*
 * Shows the title and message of the back end's reply, and for a claim that was opened its number
 * and steps too. The texts come with the route, while the claim and the answers are read from the
 * form state. The steps start from a timeline made up on the spot, which gives way to the back
 * end's as soon as that is loaded.
 */
import { useState } from 'react';
import { useAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { IconCircle } from 'vantu-ui/molecules/IconCircle';
import { InformationWithFooterTemplate } from 'vantu-ui/templates/InformationWithFooterTemplate';
import { currentDate } from '@/core/dates/dateArithmetic';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetDisputeTimelineQuery } from '@/domain/disputes/disputesApi';
import type { DisputeTimelineReply } from '@/domain/disputes/endpoints';
import { isWeb } from '@/platform/os';
import { isTransactionSelectOption, toPicks } from '../form/answers';
import { useTransactionDisputeForm } from '../form/TransactionDisputeFormProvider';
import { ClaimSteps } from '../status/ClaimSteps';
import type { DisputeScreenProps } from './routes';

/** What the back end answered to the form. */
export function TransactionDisputeInfoScreen({
  route,
  navigation,
}: DisputeScreenProps<'TransactionDisputeInfo'>) {
  const { status, title, message } = route.params;
  // Any other status, such as 'DOCUMENTS_NEEDED', gets the neutral icon and no claim steps.
  const isOpened = status === 'SUBMITTED';
  // In browsers the title takes the focus, and is heard with the message.
  useAccessibilityAnnouncement({ stringToAnnounce: title, shouldAnnounce: !isWeb() });
  // The button goes back in the parent navigator, which closes the form as a whole. Going back in
  // this stack would show the answered question again.
  return (
    <InformationWithFooterTemplate
      image={<IconCircle name={isOpened ? 'GenericCheckCircle' : 'GenericInfo'} />}
      title={title}
      subtitle={message}
      content={isOpened ? <OpenedClaim /> : undefined}
      buttonText={templateTs1('done')}
      buttonOnPress={() => navigation.getParent()?.goBack()}
      makeFooterSticky
      testID="dispute-info"
    />
  );
}

/** What the customer wants to keep of a claim: its number, and by when it is decided. */
function OpenedClaim() {
  // The claim number isn't part of the route's params, so this needs the form's provider around
  // it.
  const { claimId, selectedAnswers } = useTransactionDisputeForm().formState;
  const userId = useAppSelector(selectUserId);
  // One claim decides on all that was picked.
  const picked = Object.values(selectedAnswers).flatMap(toPicks).find(isTransactionSelectOption);
  const { data } = useGetDisputeTimelineQuery({
    userId,
    transactionId: picked?.transaction_id ?? '',
  });
  // The initial function runs once, so the date stays that of the first render however often this
  // one renders again.
  const [justSent] = useState(
    (): DisputeTimelineReply => ({
      events: [{ type: 'SUBMITTED', date: currentDate().toISOString() }],
    }),
  );
  // Stands below the hooks, which have to run in the same order on every render.
  if (!claimId) return null;
  return (
    <Box marginTop="l">
      <Card>
        <Box paddingTop="m">
          <ClaimSteps claimId={claimId} timeline={data ?? justSent} />
        </Box>
      </Card>
    </Box>
  );
}
