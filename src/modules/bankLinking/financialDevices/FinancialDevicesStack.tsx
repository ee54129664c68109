/*
 * Joins the screens for linking a bank account, by hand or through Plaid, and for verifying one in
 * a single navigator. The keys are the names that navigate calls use, and FinancialDevicesRoutes
 * types their parameters, so a new screen needs an entry in both. Titles are looked up while this
 * module loads, so the strings have to be imported here.
 */
import { closeButtonHeaderWithAction } from '@/core/header/closeButtonHeaders';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { FinancialDevicesRoutes } from '../routes';
import { LinkBankAccountManuallyInfoScreen } from './byHand/LinkBankAccountManuallyInfoScreen';
import { LinkBankAccountManuallyScreen } from './byHand/LinkBankAccountManuallyScreen';
import { LinkBankAccountPlaidScreen, VerifyBankAccountPlaidScreen } from './plaidScreens';
import { VerifyBankAccountManualScreen } from './VerifyBankAccountManualScreen';
import './strings';

/**
 * The default for the whole stack; a screen's own options are merged over it.
 */
const header = closeButtonHeaderWithAction('go-back');
/**
 * Shared by the two verification screens. With the gesture off, a swipe can't dismiss them past
 * their own way out. The const assertion keeps the animation a literal type, as a plain string
 * wouldn't fit the option.
 */
const NOTICE = { animation: 'slide_from_bottom', gestureEnabled: false } as const;

/** Adds accounts at other banks that bills can be paid from, and finishes their checks. */
export const FinancialDevicesStack = makeStack<FinancialDevicesRoutes>(
  {
    FinancialDevicesLinkBankAccountManually: {
      screen: LinkBankAccountManuallyScreen,
      options: {
        title: templateTs1('financialDeviceLinkBankManuallyScreen'),
        gestureEnabled: false,
      },
    },
    FinancialDevicesLinkBankAccountManuallyInfo: {
      screen: LinkBankAccountManuallyInfoScreen,
      options: {
        title: templateTs1('financialDeviceLinkBankManuallyInfoScreen'),
        animation: 'slide_from_bottom',
      },
    },
    FinancialDevicesLinkBankAccountPlaid: {
      screen: LinkBankAccountPlaidScreen,
      options: { presentation: 'containedModal', gestureEnabled: false },
    },
    FinancialDevicesVerifyBankAccountManual: {
      screen: VerifyBankAccountManualScreen,
      options: NOTICE,
    },
    FinancialDevicesVerifyBankAccountPlaid: {
      screen: VerifyBankAccountPlaidScreen,
      options: NOTICE,
    },
  },
  { screenOptions: { header } },
);
