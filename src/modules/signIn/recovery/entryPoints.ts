/** From where a customer came to bring two accounts together; it decides where they leave to. */
export type AccountRecoveryMergeEntryPoint =
  'walletDDACrossSell' | 'walletCreditScoreCrossSell' | 'onboarding';
