/*
 * Puts the texts of the large tiles into the string table when it is imported, and exports
 * nothing. The tile rules import it for that effect and then look the texts up by key through
 * templateTs1. A key or placeholder renamed here has to be renamed there as well.
 */
import { addStrings } from '@/core/strings/stringTable';

// Values go in as they are given, so the caller formats them and the wording around them must fit.
// vantuUpsShowcaseGrovanePlusHeader has no word after its placeholder and gets a value such as "2%
// back", whereas vantuUpsShowcaseCashbackGRVHeader brings its own "back" and gets the percentage
// alone. The single quotes keep ${cashback} as text; with backticks JavaScript would look for a
// variable of that name.
addStrings({
  vantuUpsShowcaseCreditCardCashRewardsHeader: 'A credit card is waiting for you',
  vantuUpsShowcaseCreditCardCashRewardsSubheader: 'You get cash back on everything you buy.',
  vantuUpsShowcaseCreditCardSpendOfferHeader: 'A Grovane credit card is waiting for you',
  vantuUpsShowcaseCreditCardSpendOfferSubheader: 'It comes with a welcome bonus.',
  vantuUpsShowcaseGrovanePlusHeader: 'Get ${cashback} at Grovane',
  vantuUpsShowcaseGrovanePlusSubheader: 'With your credit card and a Grovane Plus membership.',
  vantuUpsShowcaseGrovanePlusSubheaderWithoutCard:
    'With a Tamlo credit card and a Grovane Plus membership.',
  payLaterPurchasePowerFeaturedShowcaseHeader: 'Buy now with up to ${amount}',
  payLaterPurchasePowerFeaturedShowcaseSubheader: 'Pay for it over time.',

  vantuUpsShowcaseCashbackHeader: 'Your points are worth ${cashback}',
  vantuUpsShowcaseCashbackSubheader: 'Open a checking account to have it in cash.',
  vantuUpsShowcaseGrovaneHeader: 'Get ${cashback} at Grovane',
  vantuUpsShowcaseGrovaneSubheader: 'With checking and direct deposit.',
  vantuUpsShowcaseGasRewardsHeader: 'Fill up, get money back',
  vantuUpsShowcaseGasRewardsSubheader: 'It comes with a checking account.',
  vantuUpsShowcaseCreditScoreHeader: 'Checking is free, like your score',
  vantuUpsShowcaseCreditScoreSubheader: 'Open an account in a few minutes.',

  vantuUpsShowcaseEarlyPayDayHeader: 'Get paid up to 2 days early',
  vantuUpsShowcaseEarlyPayDay3DaysHeader: 'Get paid up to 3 days early',
  vantuUpsShowcaseEarlyPayDaySubheader: 'Have your pay sent to your account.',
  vantuUpsShowcaseApyHeader: 'Savings that earn ${apyValue}',
  vantuUpsShowcaseApySubheader: 'That’s the rate with Cash plus.',
  vantuUpsShowcaseOverdraftProtectionHeader: 'A cushion for tight days',
  vantuUpsShowcaseOverdraftProtectionSubheader: 'Cash plus covers you when you run short.',
  vantuUpsShowcaseCashbackGRVHeader: 'Get ${cashback} back at Grovane',
  vantuUpsShowcaseCashbackGRVSubheader: 'Unlock it with Cash plus.',

  vantuUpsShowcaseCreditBuilderHeader: 'Grow your credit',
  vantuUpsShowcaseCreditBuilderSubheader: 'With money that stays yours.',
  vantuUpsShowcaseGlobalTransfersHeader: 'Family abroad?',
  vantuUpsShowcaseGlobalTransfersSubheader: 'Send them money from here.',
  vantuUpsShowcaseVantuToVantuHeader: 'Owe a friend?',
  vantuUpsShowcaseVantuToVantuSubheader: 'Pay them back right here.',
  vantuUpsShowcaseWirelessHeader: 'A phone plan for ${monthlyPrice} a month',
  vantuUpsShowcaseWirelessSubheader: 'From Tamlo, for the phone you have.',
  vantuUpsShowcaseWirelessButtonText: 'Get the plan',
});
