import { getStateFromPath } from '@react-navigation/native';
import { removeLeadingSlash, withoutQuery } from '@/core/links/linkPaths';
import type { LinkState } from './LinkState';

type Screens = { [name: string]: string | { screens: Screens } };

/** Which screen stands behind a path that says everything by itself. All are for signed-in customers. */
export const DEEP_LINK_NAV_STATE_CONFIG: { screens: Screens } = {
  screens: {
    Landing: {
      screens: {
        HomeTab: {
          screens: {
            Balance: 'link/home',
            Banking: 'link/spend',
            Loan: 'link/landing/home/loans',
            CreditCard: 'link/landing/home/credit-card',
            CreditBuilder: 'link/credit-builder/how-it-works',
          },
        },
        ProfileTab: { screens: { ProfileLanding: 'link/profile' } },
      },
    },
    Profile: {
      screens: {
        Account: 'link/profile/account',
        ProfileDetails: 'link/profile/details',
        Statements: 'link/profile/statements',
        TaxDocuments: 'link/profile/tax-documents',
        Notifications: 'link/profile/notifications',
        Referral: 'link/profile/referral',
      },
    },
    SupportChat: {
      screens: {
        SupportChatSelectionPage: 'link/profile/supportchatselectionpage/:chat',
        SupportChat: 'link/profile/supportchat/:chat/:productType/:productId',
      },
    },
    PocketTransactions: 'link/debittransactionactivity/:pocketId',
    SavePocket: { screens: { SavePocketDetails: 'link/pockets/savePocketDetail/:pocketId' } },
    CreditBuilderGraduationInterstitial: 'link/credit-builder/graduation',
    CreditBuilderPayment: 'link/credit-builder/payment',
    CardActivation: { screens: { ActivateCard: 'link/banking/activate-card' } },
    BankingSettings: {
      screens: { SavingsBackupOverdraftSettings: 'link/banking/savings-backup' },
    },
    Points: {
      screens: {
        PointsScreen: 'link/points/screen',
        PointsInfo: 'link/points/info',
        PointsGiveaway: 'link/points/mil-giveaway',
      },
    },
    Rewards: { screens: { CashRewards: 'link/spend/cashrewards' } },
    MoveMoney: {
      screens: {
        Transfer: 'link/banking/transfer',
        TransferMoney: 'link/banking/transfer-money',
        AddMoney: 'link/banking/add-money',
        HowToAddMoneyInterstitial: 'link/banking/how-to-add-money',
        LinkedAccounts: 'link/banking/linked-accounts',
        BillPay: 'link/banking/billpay',
        CheckDeposit: 'link/banking/checkdeposit',
        CashBarcodeGeneration: 'link/banking/cashdeposit',
        WithdrawCashLandingScreen: 'link/banking/cashwithdrawal',
        DirectDeposit: 'link/banking/directdeposit',
        MailACheckAmountV2: 'link/banking/mail-a-check',
        RecurringTransfers: 'link/banking/recurringtransfers',
        VantuToVantuLink: 'link/vantuToVantu/*',
      },
    },
    CardSwitcher: { screens: { CardSwitcherInterstitial: 'link/banking/cardswitching' } },
    GlobalTransfer: {
      screens: {
        GlobalTransferFTUXScreen: 'link/global-transfer/onboarding',
        GlobalTransferCountrySelectScreen: 'link/global-transfer/countries',
      },
    },
    Wireless: { screens: { TransferInProgress: 'link/wireless/transfer-in-progress' } },
  },
};

type KitConfig = Parameters<typeof getStateFromPath>[1];

/**
 * The state behind a plain path. Its query has no say: anybody can write a link, and what stands there
 * would reach the screen as if the app had opened it so.
 */
export const stateOfPlainLink = (path: string): LinkState | undefined =>
  getStateFromPath(withoutQuery(removeLeadingSlash(path)), DEEP_LINK_NAV_STATE_CONFIG as KitConfig);
