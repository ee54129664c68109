import { getStateFromPath } from '@react-navigation/native';
import { removeLeadingSlash, withoutQuery } from '@/core/links/linkPaths';
import type { ParamsOf, RouteName } from '@/core/navigation/Target';
import type { LinkState } from './LinkState';

/** A path has a placeholder for each parameter that its screen needs, so that no link opens it without. */
type PathTo<Params> = undefined extends Params
  ? string
  : AllOf<
      { [Name in keyof Params & string]: PlaceholderOf<Name, Params[Name]> }[keyof Params & string]
    >;
type PlaceholderOf<Name extends string, Value> = undefined extends Value
  ? string
  : string extends Value
    ? `${string}:${Name}${string}`
    : 'A path can’t give its screen more than texts';
type AllOf<Union> = (Union extends unknown ? (part: Union) => void : never) extends (
  whole: infer Whole,
) => void
  ? Whole
  : never;

/** `alias` holds further paths of the same screen. */
type Place<Params> =
  | PathTo<Params>
  | { path: PathTo<Params>; alias: PathTo<Params>[] }
  | { screens: { [Inside in Params as NameOf<Inside>]?: Place<ParamsIn<Inside>> } };
type NameOf<Inside> = Inside extends { screen: infer Name extends string } ? Name : never;
type ParamsIn<Inside> = Inside extends { params?: unknown } ? Inside['params'] : undefined;

type Places = { [Name in RouteName]?: Place<ParamsOf<Name>> };

/**
 * Which screen stands behind a path that says everything by itself. All are for signed-in customers.
 * Messages that were sent long ago still lead here, so a path stays as it is.
 *
 * Anybody can write a link, so none opens a page that tells of something that happened: a closed account,
 * a restored plan, a new number. Their paths lead to where the customer's own record tells it.
 */
export const DEEP_LINK_NAV_STATE_CONFIG: { screens: Places } = {
  screens: {
    Landing: {
      screens: {
        HomeTab: {
          screens: {
            Balance: 'link/home',
            Banking: 'link/spend',
            Loan: 'link/landing/home/loans',
            CreditCardHome: 'link/landing/home/credit-card',
            CreditBuilder: {
              path: 'link/credit-builder/how-it-works',
              alias: ['link/credit-builder/progress', 'link/credit-builder/*/cancellation'],
            },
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
        TaxDocuments: {
          path: 'link/profile/tax-documents',
          alias: ['link/profile/tax-documents/:documentId'],
        },
        Notifications: 'link/profile/notifications',
        Referral: 'link/profile/referral',
        PayLaterChatSelectionPage: 'link/profile/paylaterchatselectionpage/:origin',
        SupportChatSelectionPage: 'link/profile/supportchatselectionpage/:origin',
        SupportChat: 'link/profile/supportchat/:origin/:productType/:productId',
      },
    },
    CustomerSupport: {
      screens: {
        IVRIdentificationConfirmation: 'link/support/call/:commTypeUnhashed/:idempotencyKey',
      },
    },
    PocketTransactions: 'link/debittransactionactivity/:pocketId',
    SavePocket: { screens: { SavePocketDetails: 'link/pockets/savePocketDetail/:pocketId' } },
    CreditBuilderGraduationInterstitial: 'link/credit-builder/graduation',
    CreditBuilderDetail: {
      screens: {
        CreditBuilderSettings: 'link/credit-builder/:pocketId/settings',
        CreditBuilderAutopaySettings: 'link/credit-builder/:pocketId/autopay',
        CreditBuilderPayoutMethod: 'link/credit-builder/:pocketId/payout',
      },
    },
    LoanDetail: { screens: { LoanAutopaySettings: 'link/loan/:pocketId/autopay' } },
    PayLater: { screens: { PosLoanInStoreBarcodeScreen: 'link/loan/:loanId/barcode' } },
    CreditCardStack: {
      screens: {
        CreditCardTransactionDetail: 'link/credit-card/transaction/:transactionId',
        CreditCardActivateCardViaCvc: 'link/credit-card/activate-card',
      },
    },
    Wallet: { screens: { WalletTransactionDetails: 'link/wallet/transaction/:transactionId' } },
    // The page shows the symbol of a coin that it doesn't know by name, so nothing longer gets there.
    CryptoStack: { screens: { CryptoDetails: String.raw`link/crypto/:symbol(\w{1,5})` } },
    CardActivation: { screens: { ActivateCard: 'link/banking/activate-card' } },
    BankingSettings: {
      screens: { SavingsBackupOverdraftSettings: 'link/banking/savings-backup' },
    },
    Points: {
      screens: {
        PointsScreen: 'link/points/screen',
        PointsExplainerScreen: 'link/points/info',
        MilPointsGiveawayInterstitial: 'link/points/mil-giveaway',
      },
    },
    Rewards: { screens: { RewardsOffersScreen: 'link/spend/cashrewards' } },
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
    CardSwitcher: {
      screens: {
        CardSwitcherInterstitial: {
          path: 'link/banking/cardswitching',
          alias: ['link/cardswitching/:entryPoint'],
        },
      },
    },
    GlobalTransfer: {
      screens: {
        GlobalTransferFTUXScreen: 'link/global-transfer/onboarding',
        GlobalTransferCountrySelectScreen: 'link/global-transfer/countries',
      },
    },
    Wireless: {
      screens: {
        NumberConfirmation: 'link/wireless/number/:wirelessId',
        Checkout: 'link/wireless/checkout',
        GigsPrimer: 'link/wireless/transfer-number',
        PaymentDetail: 'link/wireless/payment/:paymentId',
        WirelessLanding: {
          path: 'link/wireless/transfer-in-progress',
          alias: [
            'link/wireless/plan-restored/*',
            'link/wireless/welcome/*',
            'link/wireless/welcome-new-number/*',
          ],
        },
      },
    },
  },
};

type KitConfig = Parameters<typeof getStateFromPath>[1];

/**
 * The state behind a plain path. Its query has no say: anybody can write a link, and what stands there
 * would reach the screen as if the app had opened it so.
 */
export const stateOfPlainLink = (path: string): LinkState | undefined =>
  getStateFromPath(withoutQuery(removeLeadingSlash(path)), DEEP_LINK_NAV_STATE_CONFIG as KitConfig);
