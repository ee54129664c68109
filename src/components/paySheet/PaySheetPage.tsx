import type { ReactNode } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useHoldPaySheet } from './usePaySheetFrame';

interface PaySheetPageProps {
  product: ProductName;
  button?: {
    text: string;
    /** Only to another page. Otherwise it pays. */
    leadsOn?: boolean;
    disabled: boolean;
    /** The payment is on its way. */
    isBusy?: boolean;
    onPress: () => void;
    analytics: AnalyticsPair;
  };
  children: ReactNode;
  testID: string;
}

export type PaySheetButton = PaySheetPageProps['button'];

/** A page of the sheet above its button. */
export function PaySheetPage({ product, button, children, testID }: PaySheetPageProps) {
  useHoldPaySheet(button?.isBusy ?? false);
  const PageButton = button?.leadsOn ? Button : CarefulButton;
  return (
    <ActionSheetScrollLayout
      testID={`${testID}-layout`}
      footer={
        button ? (
          <PageButton
            color={getProductButtonColor(product)}
            disabled={button.disabled}
            loading={button.isBusy}
            onPress={button.onPress}
            analytics={button.analytics}
            testID={`${testID}-pay-button`}
          >
            {button.text}
          </PageButton>
        ) : null
      }
    >
      {children}
    </ActionSheetScrollLayout>
  );
}

/** What to know about the payment before it is made. */
export const PaySheetNotes = ({ notes }: { notes: readonly (string | undefined)[] }) =>
  notes.filter(Boolean).map((note, index) => (
    <Text
      // biome-ignore lint/suspicious/noArrayIndexKey: two payments of the same amount have the same note.
      key={index}
      variant="title-xs-regular"
      color="contentSecondary"
      textAlign="center"
    >
      {note}
    </Text>
  ));
