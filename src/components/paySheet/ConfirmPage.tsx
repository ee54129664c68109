/*
 * Lists the parts of a payment as rows, each with a title and a pressable value, above the notes
 * and the page's button. Whatever is passed as children is rendered after them inside the same
 * page, and the remaining props go to the page unchanged.
 */
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { type PaySheetButton, PaySheetNotes, PaySheetPage } from './PaySheetPage';

interface PaymentPart {
  /**
   * Must be unique among the parts, since it is the row's key and ends its test ID: page `confirm`
   * with part `payer` gives `confirm-payer`, and `confirm-payer-value` for the link.
   */
  id: string;
  title: string;
  value: string;
  /** Leads to where it is changed. */
  onPress: () => void;
}

interface ConfirmPageProps {
  product: ProductName;
  parts: readonly PaymentPart[];
  notes: readonly string[];
  button: PaySheetButton;
  /** What opens over the page. */
  children: ReactNode;
  testID: string;
}

/** The payment at a glance, before it is made. */
export const ConfirmPage = ({ parts, notes, children, ...page }: ConfirmPageProps) => (
  <PaySheetPage {...page}>
    <Box paddingBottom="m" gap="s">
      <Box>
        {parts.map((part) => (
          <Row
            key={part.id}
            {...part}
            product={page.product}
            testID={`${page.testID}-${part.id}`}
          />
        ))}
      </Box>
      <PaySheetNotes notes={notes} />
    </Box>
    {children}
  </PaySheetPage>
);

type RowProps = PaymentPart & { product: ProductName; testID: string };

/**
 * The link's spoken label joins title and value, because the value alone, such as a sum, wouldn't
 * tell a screen reader's user what pressing it changes.
 */
const Row = ({ title, value, onPress, product, testID }: RowProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap="s"
    minHeight={56}
    borderBottomWidth={1}
    borderColor="borderSecondary"
  >
    <Text variant="title-s-bold" testID={testID}>
      {title}
    </Text>
    <Box flex={1} alignItems="flex-end">
      <Link
        label={value}
        accessibilityLabel={`${title}, ${value}`}
        variant="title-s-medium"
        product={product}
        onPress={onPress}
        testID={`${testID}-value`}
      />
    </Box>
  </Box>
);
