/*
 * Shows one statement as a PDF with a button to share it. The route's date becomes the header
 * title and part of the file name, and useStatementFile takes the statement id and that name and
 * gives back the url and the failure state. After a failure the viewer and the button both give
 * way to a card that offers a retry.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Layout } from 'vantu-ui/templates/Layout';
import { PdfView } from '@/components/statements/PdfView';
import { getUTCMonth } from '@/core/dates/formatDate';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { sharePdfFile } from '@/platform/share/sharePdf';
import type { CreditCardStatementsRoutes } from './routes';
import { useStatementFile } from './useStatementFile';
import './strings';

type Props = NativeStackScreenProps<CreditCardStatementsRoutes, 'StatementsCreditCardDocument'>;

const TEST_ID = 'credit-card-statement';

/** One month's statement, to read, share and keep. */
export function CreditCardStatementDocumentScreen({ navigation, route }: Props) {
  const { statementId, date } = route.params;
  // The year is read in UTC to go with the month: midnight UTC on 1 January 2024 is still 2023 in
  // local time west of Greenwich, which would put the wrong year in the title and file name.
  const month = `${getUTCMonth(date)} ${new Date(date).getUTCFullYear()}`;
  // A layout effect runs before the screen is painted, so the header needn't first appear without
  // the month.
  useLayoutEffect(() => navigation.setOptions({ title: month }), [navigation, month]);
  const name = templateTs1('creditCardStatementName', { month });
  const fileName = `${name}.pdf`;
  // `fail` goes to the viewer as its error handler, so a document that can't be displayed leads to
  // the same card and retry as other failures of the hook.
  const { url, hasFailed, fail, retry } = useStatementFile(statementId, fileName);
  const share = useShare();
  return (
    <Layout
      footer={
        url && !hasFailed ? (
          <Button
            color="productCreditCard"
            onPress={() => share({ url, name: fileName })}
            analytics={['CreditCardStatementShare']}
            testID={`${TEST_ID}-share`}
          >
            {templateTs1('creditCardStatementShare')}
          </Button>
        ) : null
      }
      testID={TEST_ID}
    >
      {hasFailed ? (
        <LoadFailedCard
          title={templateTs1('creditCardStatementFailed')}
          onRetry={retry}
          testID={`${TEST_ID}-failed`}
        />
      ) : (
        <PdfView link={url} label={name} onError={fail} flex={1} testID={`${TEST_ID}-document`} />
      )}
    </Layout>
  );
}

/**
 * Returns a function that shares a file and turns a rejected share into an error modal, so the
 * button's handler needs no catch of its own. The guard from useOneAtATime is wrapped around the
 * share and its error handling together.
 */
function useShare() {
  const dispatch = useAppDispatch();
  const runOneAtATime = useOneAtATime();
  const share = (file: { url: string; name: string }) =>
    sharePdfFile(file).catch(() =>
      dispatch(
        showErrorModal({
          headerText: templateTs1('creditCardStatementNotSharedHeader'),
          subheaderText: templateTs1('creditCardStatementNotSharedText'),
          product: 'CreditCard',
        }),
      ),
    );
  return (file: { url: string; name: string }) => runOneAtATime(() => share(file));
}
