/** Papers of the checking account, below `BANKING_BASE_URL`; both take `user_id`. */
export const TAX_DOCUMENTS_PATH = '/tax-documents';
export const STATEMENTS_PATH = '/statements';

export type TaxDocument = {
  document_id: string;
  /** Shown as the document's label. */
  document_type: string;
  tax_year: number;
  url: string;
};

export type Statement = {
  statement_id: string;
  /** yyyy-MM-dd */
  period_start_date: string;
  url: string;
};
