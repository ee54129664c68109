type Customer = { hasCreditScore: boolean; isLite: boolean };

export const mayBeOfferedCreditScore = ({ hasCreditScore, isLite }: Customer): boolean =>
  !hasCreditScore && !isLite;
