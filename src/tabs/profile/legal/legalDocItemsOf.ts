import { isEnrollmentsListOn } from '@/core/enrollments/enrollmentEntry';
import type { EnrollmentKey } from '@/core/enrollments/enrollmentKeys';
import { CHECKING } from '@/core/enrollments/enrollmentRules';
import type { Enrollments } from '@/core/enrollments/types';
import * as docs from './legalDocItems';

const ITEMS_BY_PRODUCT: [EnrollmentKey[], docs.LegalDocItem[]][] = [
  [CHECKING, docs.LEGAL_DOC_ITEMS_BANKING],
  [['vantu_credit_card'], docs.LEGAL_DOC_ITEMS_CREDIT_CARD],
  [['vantu_wallet'], docs.LEGAL_DOC_ITEMS_WALLET],
  [['vantu_invest'], docs.LEGAL_DOC_ITEMS_INVEST],
  [['vantu_crypto'], docs.LEGAL_DOC_ITEMS_CRYPTO],
  [['vantu_partner_pos_loan'], docs.LEGAL_DOC_ITEMS_PAY_LATER],
  [['vantu_pos_loan'], docs.LEGAL_DOC_ITEMS_LOANS],
  [['vantu_credit_insights'], docs.LEGAL_DOC_ITEMS_CREDIT_SCORE],
  [['vantu_credit_builder'], docs.LEGAL_DOC_ITEMS_CREDIT_BUILDER],
  [['tamlo_wireless'], docs.LEGAL_DOC_ITEMS_WIRELESS],
];

/** What everyone agreed to, then what comes with the products the customer holds; each item once. */
export function legalDocItemsOf(enrollments?: Enrollments): docs.LegalDocItem[] {
  const ofProducts = ITEMS_BY_PRODUCT.filter(([keys]) => isEnrollmentsListOn(keys, enrollments));
  return [
    ...new Set([docs.LEGAL_DOC_ITEMS_GLOBAL, ...ofProducts.map(([, items]) => items)].flat()),
  ];
}
