import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { useRef } from 'react';
import type { StatementItem } from '@/components/statements/StatementTables';
import { hasNoAnswer } from '@/core/api/apiErrorPredicates';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useGetCreditCardStatementsQuery,
  useLazyGetCreditCardStatementDocumentQuery,
} from '@/domain/creditCard/creditCardStatementsApi';
import type { CreditCardStatement } from '@/domain/creditCard/endpoints';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import type { CreditCardStatementsRoutes } from './routes';
import './strings';

const PREFER_CACHED = true;

/** The card's statements. One opens once its document is there, so that a failure leaves the list as it was. */
export function useCreditCardStatements() {
  const navigation = useNavigation<NavigationProp<CreditCardStatementsRoutes>>();
  const dispatch = useAppDispatch();
  const account_id = useCreditCardAccountId();
  const query = useGetCreditCardStatementsQuery(account_id ? { account_id } : skipToken, {
    refetchOnMountOrArgChange: true,
  });
  const [fetchDocument, { isFetching, originalArgs }] =
    useLazyGetCreditCardStatementDocumentQuery();
  const loadingId = isFetching ? originalArgs?.statement_id : undefined;
  const wantedId = useRef<string>(undefined);

  async function open({ statementId, date }: StatementItem) {
    if (!account_id || wantedId.current === statementId) return;
    wantedId.current = statementId;
    const { error } = await fetchDocument({ account_id, statement_id: statementId }, PREFER_CACHED);
    // The customer may have chosen another month meanwhile, or left.
    if (wantedId.current !== statementId) return;
    wantedId.current = undefined;
    if (!navigation.isFocused()) return;
    if (!error) return navigation.navigate('StatementsCreditCardDocument', { statementId, date });
    const reason = hasNoAnswer(error) ? 'Unreachable' : 'Unavailable';
    dispatch(
      showErrorModal({
        headerText: templateTs1('creditCardStatementFailed'),
        subheaderText: templateTs1(`creditCardStatement${reason}Text`),
        product: 'CreditCard',
      }),
    );
  }

  const items = query.currentData?.statements.map((statement) =>
    mapCreditCardStatementToStatementItem(statement, loadingId),
  );
  return { query: { ...query, currentData: items }, open };
}

const mapCreditCardStatementToStatementItem = (
  { statement_id, statement_start_date }: CreditCardStatement,
  loadingId?: string,
): StatementItem => ({
  date: statement_start_date,
  statementId: statement_id,
  url: '',
  actionLoading: loadingId === statement_id,
});
