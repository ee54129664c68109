import { addStrings } from '@/core/strings/stringTable';

addStrings({
  investApplicationTitle: 'Investing account',

  // The entrance
  investCrossSellInterstitialScreenHeader: 'Open your investing account',
  investCrossSellInterstitialScreenSubheader:
    'It’s free and takes a few minutes. Then you can continue with your order.',

  // What is known of the customer
  investVerifyPIITitle: 'Is this you?',
  investVerifyPIISubtitle:
    'The account is opened in this name. Check the details, then enter your SSN or ITIN once more.',
  investVerifyPIIName: 'Name',
  investVerifyPIIBirth: 'Date of birth',
  investVerifyPIIEmail: 'Email',
  investVerifyPIIAddress: 'Address',
  investVerifyPIIButton: 'These are my details',
  investVerifyPIIWrongName: 'Is your name or date of birth wrong?',
  investVerifyPIISupport: 'Get help',

  // The law's questions
  investRegulatoryTitle: 'Two questions the law requires us to ask',
  investRegulatorySubtitle: 'Most people answer no to both.',
  investRegulatoryFailed: 'The questions couldn’t be loaded',

  // The customer's own company
  investCompanyTitle: 'Which company is it?',
  investCompanySubtitle: 'Enter the listed company that you run or own a large part of.',
  investCompanyName: 'Company name',
  investTickerSymbol: 'Ticker symbol',

  // Work and money
  investFinanceTitle: 'About your work and money',
  investFinanceSubtitle: 'Every broker must ask this before opening an account.',
  investChoicePlaceholder: 'Choose',
  investEmploymentStatusLabel: 'Employment',
  investEmploymentStatusHeader: 'What do you do?',
  investOccupationLabel: 'Occupation',
  investOccupationSheetHeader: 'What field do you work in?',
  investEmployerNamePlaceholder: 'Employer',
  investEmployerAddressLabel: 'Employer’s address (optional)',
  investEmployerAddressAdd: 'Add address',
  investEmployerAddressTitle: 'Where do you work?',
  investIncomeLabel: 'Yearly income',
  investIncomeRangeHeader: 'How much do you earn in a year?',
  investIncomeRangeSubHeader: 'Before taxes, with everything you get regularly.',
  investNetworthLabel: 'Net worth',
  investNetworthHeader: 'How much do you own?',
  investNetworthSubHeader: 'Savings, investments and property, less what you owe.',
  investRangeUnder: 'Under ${to}',
  investRangeBetween: '${from} to ${to}',
  investRangeOver: '${from} or more',
  investCitizenshipLabel: 'Country of citizenship',
  investCitizenshipSearch: 'Search countries',

  investOccupationArts: 'Arts and media',
  investOccupationBusiness: 'Business and finance',
  investOccupationConstruction: 'Construction',
  investOccupationEducation: 'Education',
  investOccupationEngineering: 'Engineering and science',
  investOccupationFarming: 'Farming',
  investOccupationFood: 'Food and hospitality',
  investOccupationHealth: 'Health care',
  investOccupationLegal: 'Law',
  investOccupationMaintenance: 'Maintenance and repair',
  investOccupationManagement: 'Management',
  investOccupationManufacturing: 'Manufacturing',
  investOccupationMilitary: 'Military',
  investOccupationOffice: 'Office work',
  investOccupationCare: 'Personal care and service',
  investOccupationPublic: 'Public safety and service',
  investOccupationSales: 'Sales',
  investOccupationTechnology: 'Technology',
  investOccupationTransport: 'Transport and delivery',
  investOccupationOther: 'Something else',

  // The agreements
  investAgreementTitle: 'Two agreements to go',
  investAgreementDisclosure:
    'When you agree, we send your application. Nothing is bought until you confirm your order.',
  investAgreementButton: 'Agree and apply',
  investVantuInvestAndDriveWealthAgreementPart1: 'I accept the',
  investVantuInvestAndDriveWealthAgreementPart2: 'Tamlo investing terms',
  vantuInvestAndDriveWealthAgreementPart3: 'and DriveWealth’s account agreement',
  vantuInvestAndDriveWealthAgreementPart4: 'with its',
  vantuInvestAndDriveWealthAgreementPart5: 'disclosures',
  investCustomerRelationAndPricvacyPolicyPart1: 'I have read the',
  investCustomerRelationAndPricvacyPolicyPart2: 'customer relationship summary',
  investCustomerRelationAndPrivacyPolicySubheader:
    'DriveWealth, LLC is the broker: it opens the account, makes your orders and holds your shares.',
  investCustomerRelationAndPrivacyPolicySubheaderPart2:
    'It gets the details that it needs for this from us.',

  // The wait, and the end
  investApplicationSending: 'Sending your application',
  investApplicationPendingScreenHeader: 'Your application is in',
  investApplicationPendingScreenSubHeader:
    'It’s being checked, which takes minutes for most people and up to two days for some. Nothing was bought, and your money hasn’t moved.',
  investApplicationOpenHeader: 'Your investing account is open',
  investApplicationOpenText: 'You can pick up where you left off.',
  investApplicationDeclinedInterstitialScreenHeader: 'We can’t open an investing account for you',
  investApplicationDeclinedInterstitialScreenSubHeaderPart1:
    'Nothing was bought, and your money hasn’t moved. Our',
  investApplicationDeclinedInterstitialScreenSubHeaderLink: 'Help Center',
  investApplicationDeclinedInterstitialScreenSubHeaderPart2: 'explains why this can happen.',
});
