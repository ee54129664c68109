import { CommonActions, useNavigation } from '@react-navigation/native';
import type { Logger } from '@/core/logger/baseLogger';
import type { OnboardBankingRoutes } from '../routes';

/** What tells the recovery of one application from that of another: its names, and where it logs. */
export interface RecoveryFlow {
  /** Begins the names of its routes and events. */
  name: 'OnboardBanking' | 'InAppOnboardBanking';
  /** Begins its test ids. */
  testID: string;
  logger: Pick<Logger, 'info' | 'error'>;
}

/** The parameters of the recovery's pages, which are the same in every flow. */
export type RecoveryPages = {
  [Route in keyof OnboardBankingRoutes as Route extends `OnboardBankingRecovery${infer Page}`
    ? Page
    : never]: OnboardBankingRoutes[Route];
};

export type RecoveryPageProps<Page extends keyof RecoveryPages> = RecoveryPages[Page] & {
  flow: RecoveryFlow;
};

/** Gives a function that opens another page of the same recovery. */
export function useOpenRecoveryPage({ name }: RecoveryFlow) {
  const navigation = useNavigation();
  return <Page extends keyof RecoveryPages>(page: Page, params: RecoveryPages[Page]) =>
    navigation.dispatch(CommonActions.navigate(`${name}Recovery${page}`, params));
}
