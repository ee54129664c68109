/*
 * Previews the filled-in sheet and offers a button that shares it. All state comes from
 * useDirectDepositForm: its query drives both the preview and the button, and its label describes
 * the sheet to screen readers.
 */
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PaperPreview } from './PaperPreview';
import { useDirectDepositForm } from './useDirectDepositForm';
import '../strings';

const TEST_ID = 'direct-deposit-form';

/** Shows the filled-in form and hands it over as a PDF. */
export function DirectDepositSendPDFFormScreen() {
  // The sheet is undefined until the profile and both numbers are there, so the share button stays
  // disabled through loading and failure. Once enabled, it shares the same sheet that the preview
  // draws, and isSharing shows it as loading meanwhile.
  const { query, label, retry, isSharing, share } = useDirectDepositForm();
  return (
    <ScrollLayout
      footer={
        <Button
          color="productCash"
          disabled={!query.currentData}
          loading={isSharing}
          onPress={share}
          analytics={['DirectDepositShareFormButton']}
          testID={`${TEST_ID}-share`}
        >
          {templateTs1('directDepositFormShare')}
        </Button>
      }
      testID={TEST_ID}
    >
      <Text variant="body-m-regular" color="contentSecondary" marginVertical="m">
        {templateTs1('directDepositFormIntro')}
      </Text>
      <Loaded
        query={query}
        skeleton={<Skeleton width="100%" height={460} />}
        failedTitle={templateTs1('directDepositFormLoadFailedTitle')}
        failedTestID={`${TEST_ID}-load-failed`}
        onRetry={retry}
      >
        {(paper) => <PaperPreview paper={paper} label={label} testID={`${TEST_ID}-paper`} />}
      </Loaded>
    </ScrollLayout>
  );
}
