/*
 * Types the navigators that tasks open and, within each, the nested screens with their params.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';

export type CheckDepositScreen =
  'CheckDepositV2' | 'CheckDeposit' | 'CheckDepositCrossSellInterstitial';

/** The screens behind the tasks, as the carousel opens them. */
export type HomeTaskRoutes = {
  ConfirmPermanentCard: NavigatorScreenParams<{ ConfirmPermanentCardAddress: undefined }>;
  /**
   * `DirectDeposit` takes an object without fields, while the check deposit screens take no
   * params.
   */
  MoveMoney: NavigatorScreenParams<
    { DirectDeposit: Record<string, never> } & Record<CheckDepositScreen, undefined>
  >;
  SavePocket: NavigatorScreenParams<{ SavePocketGoalName: undefined }>;
  /**
   * The literal `true` means that this screen can't be opened with `isModal` false or left out.
   */
  CreditBuilderDetail: NavigatorScreenParams<{ CreditBuilderSetAsideFunds: { isModal: true } }>;
  BuilderCard: NavigatorScreenParams<{ BuilderCardInterstitial: undefined }>;
};
