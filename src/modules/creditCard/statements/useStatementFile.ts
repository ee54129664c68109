import { skipToken } from '@reduxjs/toolkit/query/react';
import { useEffect, useState } from 'react';
import { createPdfBlob } from '@/components/statements/createPdfBlob';
import { baseLogger } from '@/core/logger/baseLogger';
import { useGetCreditCardStatementDocumentQuery } from '@/domain/creditCard/creditCardStatementsApi';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';

const logger = baseLogger.extend('Credit Card Statements');

/** A statement as a file on the device, which is deleted when the page closes. */
export function useStatementFile(statement_id: string, fileName: string) {
  const account_id = useCreditCardAccountId();
  const { data, isError, isFetching, refetch } = useGetCreditCardStatementDocumentQuery(
    account_id ? { account_id, statement_id } : skipToken,
  );
  const [url, setUrl] = useState<string>();
  const [isUnreadable, setIsUnreadable] = useState(false);

  // Trying again writes a new file, also when the same document comes.
  const document = isFetching ? undefined : data?.document;
  useEffect(() => {
    if (!document) return;
    const writing = createPdfBlob(document, fileName);
    let isWanted = true;
    writing.then(
      (file) => isWanted && setUrl(file.url),
      (error) => {
        logger.error('A statement couldn’t be written', { error, team: 'CRCD' });
        if (isWanted) setIsUnreadable(true);
      },
    );
    return () => {
      isWanted = false;
      setUrl(undefined);
      writing.then(
        ({ cleanup }) => cleanup(),
        () => {},
      );
    };
  }, [document, fileName]);

  return {
    url,
    hasFailed: isUnreadable || isError,
    fail: (error: unknown) => {
      logger.error('A statement can’t be shown', { error, team: 'CRCD' });
      setIsUnreadable(true);
    },
    retry: () => {
      setIsUnreadable(false);
      // Shown once more, the unreadable one would fail again before the next one comes.
      setUrl(undefined);
      void refetch();
    },
  };
}
