/*
 * Registers the English texts of the landing and settings screens in the shared string table. It
 * works by side effect: a component imports the module without a name, and the texts are there
 * before it renders.
 */
import { addStrings } from '@/core/strings/stringTable';

// The quotes are plain, so a placeholder such as ${date} stays literal here and gets its value at
// lookup; its name must match the key passed there. In the headline the first dollar sign is the
// currency: an amount of 5 reads “from $5”. Some disclaimer texts begin with a full stop because
// they directly follow a link.
addStrings({
  investLandingSearchPlaceholder: 'Search stocks and ETFs',
  investLandingFTUXHeader: 'Own a piece of what you know, from $${minBuyAmount}',
  investLandingFTUXSearchButton: 'Find stocks and ETFs',

  investPortfolioChartLabel: 'What your investments were worth',
  investPortfolioEmpty: 'Your first investment will show here. Search for a stock or ETF to start.',
  investPortfolioWaiting: 'Your shares are on their way.',
  investPortfolioWaitingClosed: 'Your shares are on their way. We buy them once the market opens.',

  investLandingPositionListTitle: 'Your investments',
  investLandingPositionsFailed: 'Your investments couldn’t be loaded',
  investLandingFollowingListTitle: 'Following',
  investLandingFollowingFailed: 'What you follow couldn’t be loaded',
  investAssetListSortButton: 'Sort by',

  investLandingLearnTitle: 'Learn',
  investLandingLearnHeading: 'Make your first\ninvestment',
  investLandingLearnText: 'Tamlo makes it simple to start investing with just $1.',
  investLandingLearnTag: '5 min',

  investLandingPortfolioDisclaimer1: 'Not FDIC insured. No bank guarantee. May lose value.',
  investLandingPortfolioDisclaimer2: 'Your shares are held by DriveWealth, LLC, a member of',
  investLandingPortfolioDisclaimer2Link: 'FINRA and SIPC',
  investLandingPortfolioDisclaimer3: '. This isn’t advice to buy or sell.',
  investLandingPortfolioDisclaimer4Link: 'Market data by Xignite',
  investLandingPortfolioDisclaimer4: '. Prices may be delayed.',
  investLandingPortfolioDisclaimer4Timestamp: '. Last updated: ${date}',
  investLandingDisclosuresLink: 'Disclosures',

  investSettings: 'Settings',
  investSettingsRecurring: 'Recurring investments',
  investSettingsStatements: 'Statements',
  investSettingsTaxDocuments: 'Tax documents',
  investSettingsPeople: 'Beneficiaries and trusted contact',
  investSettingsEmail: 'Email address',
  investSettingsAddress: 'Home address',
  investSettingsEmployer: 'Employer’s address',
});
