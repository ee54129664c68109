import {
  STATEMENTS_PATH,
  type Statement,
  TAX_DOCUMENTS_PATH,
  type TaxDocument,
} from '../../../../src/domain/documents/endpoints.ts';
import { get, type Route } from '../../../framework/route.ts';
import { statementsOf, taxDocumentsOf } from '../../papers/papers.ts';

export const documentRoutes: Route[] = [
  get<Statement[]>(STATEMENTS_PATH, (call) => statementsOf(call, 'vantu_banking')),
  get<TaxDocument[]>(TAX_DOCUMENTS_PATH, (call) => taxDocumentsOf(call, 'vantu_banking')),
];
