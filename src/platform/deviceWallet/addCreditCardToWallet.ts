import { NativeModules } from 'react-native';

export type CreditCardForWallet = {
  accountId: string;
  firstName: string;
  lastName: string;
  legalName: string;
  lastFour: string;
  accessToken: string;
};

type CreditCardWalletModule = {
  addCreditCardToWallet(
    accountId: string,
    firstName: string,
    lastName: string,
    legalName: string,
    lastFour: string,
    accessToken: string,
    flag: boolean,
  ): Promise<unknown>;
};

/** Only some builds have it, and no browser. */
const findModule = (): CreditCardWalletModule | null | undefined =>
  NativeModules.AddCreditCardToWalletModule;

export const canAddCreditCardToWallet = (): boolean => Boolean(findModule());

/** Opens the phone's own screens, which also tell how it ended. */
export const addCreditCardToWallet = async (card: CreditCardForWallet): Promise<unknown> =>
  findModule()?.addCreditCardToWallet(
    card.accountId,
    card.firstName,
    card.lastName,
    card.legalName,
    card.lastFour,
    card.accessToken,
    false,
  );
