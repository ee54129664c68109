/*
 * Lists cards for what customers can do with their money, as rules that pair a test on the
 * customer with a builder for the card. Builders shared by an introduction and its resurfaced twin
 * hold the common words and picture, and the rules add id, analytics, button and route. An
 * introduction stops at the first recorded use, while the twin waits until isDue accepts the time
 * of that use, so in between neither shows. cardsFor keeps the order of such a list, and checks
 * needs and isOnPhonesOnly before it builds a card.
 */
import { PICTURES } from '@/components/discover/pictures';
import { isTruthy } from '@/core/isTruthy';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isTimeToShowTile } from '@/domain/discover/cardDates';
import type { DiscoverCarouselCard } from '@/domain/discover/DiscoverCarouselCard';
import { mayBeOfferedTransfersAbroad } from '@/domain/globalTransfer/mayBeOfferedTransfersAbroad';
import type { DiscoverCustomer } from '../useDiscoverCustomer';
import type { NextBestAction } from './NextBestAction';
import './strings';

/**
 * One shared test of age, so the resurfaced cards come back by the same rule. It takes a single
 * argument and can be handed straight to every(), whose index and array are ignored.
 */
const isDue = (lastUse?: string) => isTimeToShowTile({ timestamp: lastUse });

/**
 * Spread first by the cards, which may then override either field. The const assertion keeps the
 * exact strings as types, where a plain object would widen them to string.
 */
const cash = { product: 'Cash', brandEyebrow: 'vantucash' } as const;

/**
 * Leaves out id, button and route, which differ between the two bill cards.
 */
const billPay = () => ({
  ...cash,
  header: templateTs1('vantuUpCarouselBillPayHeader'),
  subheader: templateTs1('vantuUpCarouselBillPaySubHeader'),
  imageSource: PICTURES.bills,
});

/**
 * Depends on the customer in two ways: isPlus picks the eyebrow and header, and
 * hasNewCashWithdrawal picks the screen of secondaryRoute. A Plus customer without the new
 * withdrawal gets vantucashplus, cashInOutCardPlusHeader and CashOutBarcodeLanding. The satisfies
 * check tests the shape but keeps the exact types of the routes.
 */
const cashAtRegister = (customer: DiscoverCustomer) =>
  ({
    ...cash,
    brandEyebrow: customer.isPlus ? 'vantucashplus' : 'vantucash',
    header: templateTs1(customer.isPlus ? 'cashInOutCardPlusHeader' : 'cashInOutCardHeader'),
    subheader: templateTs1('cashInOutCardSubHeader'),
    imageSource: PICTURES.cash,
    ctaText: templateTs1('cashInOutCardPrimaryCTA'),
    secondCtaText: templateTs1('cashInOutCardSecondaryCTA'),
    route: ['MoveMoney', { screen: 'CashInOutInterstitial' }],
    primaryRoute: ['MoveMoney', { screen: 'CashBarcodeGeneration', params: { direction: 'to' } }],
    secondaryRoute: [
      'MoveMoney',
      {
        screen: customer.hasNewCashWithdrawal
          ? 'WithdrawCashLandingScreen'
          : 'CashOutBarcodeLanding',
      },
    ],
  }) satisfies Partial<DiscoverCarouselCard>;

/**
 * A function, so its texts are looked up when a card is built and not when the module loads.
 */
const sendAbroad = () => ({
  ...cash,
  header: templateTs1('vantuUpCarouselGlobalTransferHeader'),
  subheader: templateTs1('vantuUpCarouselGlobalTransferSubHeader'),
  imageSource: PICTURES.globe,
});

/**
 * Leaves the button and route to its two users: one explains the feature first, the other goes to
 * the search for a recipient.
 */
const sendToPeople = () => ({
  ...cash,
  header: templateTs1('vantuUpCarouselVantuToVantuHeader'),
  subheader: templateTs1('vantuUpCarouselVantuToVantuSubHeader'),
  imageSource: PICTURES.people,
});

/**
 * What checking customers can do with their money. Most of it comes twice: with an introduction for those
 * who never did it, and straight to the point for those who did it long ago.
 */
export const moneyCards: NextBestAction[] = [
  {
    // One recorded bill is enough to end the introduction, however long ago it was.
    isFor: ({ hasChecking, lastBill }) => hasChecking && !lastBill,
    needs: ['BILL_PAY'],
    isOnPhonesOnly: true,
    card: () => ({
      ...billPay(),
      id: 'bill-pay',
      analytics: ['BillPayCard'],
      ctaText: templateTs1('learnMore'),
      route: ['MoveMoney', { screen: 'BillPayLanding' }],
    }),
  },
  {
    isFor: ({ hasChecking, lastBill }) => hasChecking && isDue(lastBill),
    needs: ['BILL_PAY'],
    isOnPhonesOnly: true,
    // Goes straight to BillPay and keeps the explanation behind the second button, whereas the
    // introduction opens that explanation first.
    card: () => ({
      ...billPay(),
      id: 'resurfaced-bill-pay',
      analytics: ['ResurfacedBillPayCard'],
      ctaText: templateTs1('vantuUpCarouselBillPayCTA'),
      secondCtaText: templateTs1('learnMore'),
      route: ['MoveMoney', { screen: 'BillPay' }],
      secondaryRoute: ['MoveMoney', { screen: 'BillPayLanding' }],
    }),
  },
  {
    // Looks at whether a goal exists and not at a time of last use, so the card stays away as long
    // as there is one and has no resurfaced twin.
    isFor: ({ hasChecking, hasSavingsGoal }) => hasChecking && !hasSavingsGoal,
    // The product is overridden after the spread, while the eyebrow stays vantucash. hasNewGoals
    // picks the screen on which SavePocket starts; both get isModal.
    card: ({ hasNewGoals }) => ({
      ...cash,
      id: 'savings',
      analytics: ['SavingsGoalCard'],
      product: 'Savings',
      header: templateTs1('vantuUpsCarouselSavingsHeader'),
      subheader: templateTs1('vantuUpsCarouselSavingsSubHeader'),
      imageSource: PICTURES.autosave,
      ctaText: templateTs1('vantuUpsCarouselSavingsCta'),
      route: [
        'SavePocket',
        {
          screen: hasNewGoals ? 'SavePocketGoalName' : 'CreateSavePocket',
          params: { isModal: true },
        },
      ],
    }),
  },
  {
    // canSendToPeople is about this customer, while needs asks whether the feature is in service,
    // so both must hold.
    isFor: ({ hasChecking, canSendToPeople, lastSentToPeople }) =>
      hasChecking && canSendToPeople && !lastSentToPeople,
    needs: ['VANTU_TO_VANTU'],
    card: () => ({
      ...sendToPeople(),
      id: 'vantu-to-vantu',
      analytics: ['VantuToVantuCard'],
      ctaText: templateTs1('learnMore'),
      route: ['MoveMoney', { screen: 'VantuToVantuLanding' }],
    }),
  },
  {
    isFor: ({ hasChecking, canSendToPeople, lastSentToPeople }) =>
      hasChecking && canSendToPeople && isDue(lastSentToPeople),
    needs: ['VANTU_TO_VANTU'],
    // Skips the landing page and opens the recipient search, as these customers have sent money
    // before.
    card: () => ({
      ...sendToPeople(),
      id: 'resurfaced-vantu-to-vantu',
      analytics: ['ResurfacedVantuToVantuCard'],
      ctaText: templateTs1('vantuToVantuONBATileCTA'),
      route: ['MoveMoney', { screen: 'VantuToVantuRecipientSearch' }],
    }),
  },
  {
    // One use in either direction ends the introduction, since a single card covers both.
    isFor: ({ hasChecking, canMoveCash, lastCashIn, lastCashOut }) =>
      hasChecking && canMoveCash && !lastCashIn && !lastCashOut,
    needs: ['BARCODE_CASH_IN', 'BARCODE_CASH_OUT'],
    isOnPhonesOnly: true,
    card: (customer) => ({
      ...cashAtRegister(customer),
      id: 'cash-in-out',
      analytics: ['CashInOutCard'],
    }),
  },
  {
    isFor: ({ hasChecking, canMoveCash, lastCashIn, lastCashOut }) => {
      // Drops a direction that has no recorded use, so that a missing time doesn't reach isDue.
      const uses = [lastCashIn, lastCashOut].filter(isTruthy);
      // The recorded uses must all be due: an old cash-in with a recent cash-out keeps the card
      // away, while an old cash-in alone lets it show. The length check is needed because every()
      // is true for an empty array, which would put this card beside the introduction.
      return hasChecking && canMoveCash && uses.length > 0 && uses.every(isDue);
    },
    needs: ['BARCODE_CASH_IN', 'BARCODE_CASH_OUT'],
    isOnPhonesOnly: true,
    card: (customer) => ({
      ...cashAtRegister(customer),
      id: 'resurfaced-cash-in-out',
      analytics: ['ResurfacedCashInOutCard'],
    }),
  },
  {
    // Boolean turns away a missing or zero rate, which would leave the header with nothing to
    // advertise.
    isFor: ({ hasChecking, hasPaycheckAutosave, highestApy }) =>
      hasChecking && !hasPaycheckAutosave && Boolean(highestApy),
    // highestApy goes into the header as it is, without being formatted here.
    card: ({ highestApy }) => ({
      ...cash,
      // Shared with the card that offers the account, which nobody sees beside this one.
      id: 'banking',
      analytics: ['PayAutosaveCard'],
      header: templateTs1('vantuUpsCarouselPayAutosaveHeader', { apy: highestApy }),
      subheader: templateTs1('vantuUpsCarouselPayAutosaveSubHeader'),
      imageSource: PICTURES.autosave,
      ctaText: templateTs1('vantuUpsCarouselPayAutosaveCta'),
      route: ['PaycheckAutosave', { screen: 'PaycheckAutosaveLanding' }],
    }),
  },
  {
    // Eligibility is left to mayBeOfferedTransfersAbroad, which gets the whole customer; the rule
    // adds just that no transfer is recorded.
    isFor: (customer) => mayBeOfferedTransfersAbroad(customer) && !customer.lastSentAbroad,
    // Opens the introduction screen with canSeeFTUXScreenAgain set, while the resurfaced card goes
    // past it to the choice of country.
    card: () => ({
      ...sendAbroad(),
      id: 'global-transfer',
      analytics: ['GlobalTransferCard'],
      ctaText: templateTs1('learnMore'),
      route: [
        'GlobalTransfer',
        { screen: 'GlobalTransferFTUXScreen', params: { canSeeFTUXScreenAgain: true } },
      ],
    }),
  },
  {
    isFor: (customer) => mayBeOfferedTransfersAbroad(customer) && isDue(customer.lastSentAbroad),
    card: () => ({
      ...sendAbroad(),
      id: 'resurfaced-global-transfer',
      analytics: ['ResurfacedGlobalTransferCard'],
      ctaText: templateTs1('tamloOnboardedNBATileCTA'),
      route: ['GlobalTransfer', { screen: 'GlobalTransferCountrySelectScreen' }],
    }),
  },
  {
    // Asks for a debit card rather than for hasChecking, and leaves out Lite customers even if
    // they hold one.
    isFor: ({ canSwitchCards, hasDebitCard, isLite }) => canSwitchCards && hasDebitCard && !isLite,
    needs: ['PAYMENT_SWITCHING'],
    isOnPhonesOnly: true,
    card: () => ({
      ...cash,
      id: 'card-switcher',
      analytics: ['CardSwitchDiscover'],
      header: templateTs1('vantuUpCarouselCardSwitcherHeader'),
      subheader: templateTs1('vantuUpCarouselCardSwitcherEvergreenSubHeader'),
      imageSource: PICTURES.shopCard,
      ctaText: templateTs1('getStarted'),
      route: ['CardSwitcher', { screen: 'Knot' }],
    }),
  },
  {
    // No last use is looked at, so the card stays for checking customers however often they mail a
    // check.
    isFor: ({ hasChecking }) => hasChecking,
    needs: ['MAIL_A_CHECK'],
    // The id is the same for both tiers, although eyebrow, header and subheader follow isPlus, so
    // a customer who moves to Plus gets new words on the same card.
    card: ({ isPlus }) => ({
      ...cash,
      id: 'mail-a-check',
      analytics: ['MailACheckCard'],
      brandEyebrow: isPlus ? 'vantucashplus' : 'vantucash',
      header: templateTs1(isPlus ? 'vantuUpsMailACheckPlusHeader' : 'vantuUpsMailACheckHeader'),
      subheader: templateTs1(
        isPlus ? 'vantuUpsMailACheckPlusSubHeader' : 'vantuUpsMailACheckSubHeader',
      ),
      imageSource: PICTURES.mailedCheck,
      ctaText: templateTs1('vantuUpsMailACheckCTA'),
      route: ['MoveMoney', { screen: 'MailACheckInterstitial' }],
    }),
  },
  {
    // isPlus alone decides; the rule has no needs and no limit to phones that would narrow it
    // further.
    isFor: ({ isPlus }) => isPlus,
    card: () => ({
      ...cash,
      id: 'find-an-atm',
      analytics: ['FindAnATMCard'],
      brandEyebrow: 'vantucashplus',
      header: templateTs1('vantuUpCarouselFindAnATMHeader'),
      subheader: templateTs1('vantuUpCarouselFindAnATMSubHeader'),
      imageSource: PICTURES.atm,
      ctaText: templateTs1('vantuUpCarouselFindAnATMCTA'),
      route: ['Profile', { screen: 'FindAnATMInterstitial', params: { isModal: true } }],
    }),
  },
];
