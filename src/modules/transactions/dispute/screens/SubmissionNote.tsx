/*
 * Shows a short text for those stages of the submission that need one.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { SubmissionStage } from '../form/useSubmission';
import '../strings';

/**
 * A stage without an entry shows no text. The Box around it stays even then, because screen
 * readers announce changes inside a live region that is already there.
 */
const NOTES: Partial<Record<SubmissionStage, string>> = {
  checking: templateTs1('disputeIntakeFormChecking'),
  unconfirmed: templateTs1('disputeIntakeFormUnconfirmed'),
  sent: templateTs1('disputeIntakeFormSent'),
};

/** Says above the button what has become of the form. */
export const SubmissionNote = ({ stage }: { stage: SubmissionStage }) => (
  <Box aria-live="polite">
    {NOTES[stage] ? (
      <Text
        variant="title-xs-regular"
        color="contentSecondary"
        textAlign="center"
        paddingBottom="m"
      >
        {NOTES[stage]}
      </Text>
    ) : null}
  </Box>
);
