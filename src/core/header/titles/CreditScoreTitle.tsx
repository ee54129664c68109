/*
 * Shows the credit score logo at medium size as a title.
 */
import { ProductLogos } from '../ProductLogos';

export const CreditScoreTitle = () => (
  <ProductLogos.VantuCreditScore size="m" testID="credit-score-title" />
);
