import { baseNavigationHeaderOptionsWithCloseButton } from '@/core/header/closeButtonHeaders';
import { baseNavigationHeaderOptions, screenOptions } from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferParams } from './routes';
import './strings';

/** A transfer lies over the screen that opened it, unless that screen wants it as its next page. */
export const transferScreenOptions =
  (titleKey: string) =>
  ({ route }: { route: { params?: object } }) => {
    const { isModal = true, isRecurrent }: TransferParams = route.params ?? {};
    const isRecurringTitle = isRecurrent && titleKey !== 'transferDefaultTransferTitle';
    return screenOptions({
      title: templateTs1(isRecurringTitle ? 'recurringTransferScreenTitle' : titleKey),
      header: isModal ? baseNavigationHeaderOptions : baseNavigationHeaderOptionsWithCloseButton,
      presentation: isModal ? 'containedModal' : undefined,
    });
  };
