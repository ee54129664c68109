import { closeButtonHeader } from '@/core/header/closeButtonHeaders';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CustomerSupportRoutes } from '../routes';
import { IVRIdentificationConfirmationScreen } from './IVRIdentificationConfirmationScreen';
import {
  IVRIdentificationAlreadyRespondedScreen,
  IVRIdentificationNotVerifiedScreen,
  IVRIdentificationTimeoutScreen,
  IVRIdentificationVerifiedScreen,
} from './resultScreens';
import './strings';

/** What a customer who is on the phone with support is asked in the app. */
export const CustomerSupportStack = makeStack<CustomerSupportRoutes>(
  {
    IVRIdentificationVerified: IVRIdentificationVerifiedScreen,
    IVRIdentificationNotVerified: IVRIdentificationNotVerifiedScreen,
    IVRIdentificationTimeout: IVRIdentificationTimeoutScreen,
    IVRIdentificationAlreadyResponded: IVRIdentificationAlreadyRespondedScreen,
    IVRIdentificationConfirmation: IVRIdentificationConfirmationScreen,
  },
  {
    screenOptions: {
      header: closeButtonHeader,
      animation: 'slide_from_bottom',
      title: templateTs1('customerSupportScreenTitle'),
    },
  },
);
