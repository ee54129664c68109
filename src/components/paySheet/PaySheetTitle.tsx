/*
 * Renders a centred heading with an optional line beneath it on when to pay.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';

/**
 * Being past due changes only the colour, to red, so the text itself has to say that the payment
 * is late.
 */
export interface DueNote {
  text: string;
  isPastDue: boolean;
}

interface PaySheetTitleProps {
  title: string;
  variant?: 'title-s-bold' | 'title-xs-regular-corvel';
  /** By when the customer should pay. */
  due?: DueNote;
}

/** What the sheet asks for, in its header. */
export const PaySheetTitle = ({ title, variant = 'title-s-bold', due }: PaySheetTitleProps) => (
  <Box backgroundColor="backgroundPrimary" alignItems="center">
    <Text accessibilityRole="header" variant={variant}>
      {title}
    </Text>
    {due ? (
      <Text
        variant="title-xs-regular"
        color={due.isPastDue ? 'red' : 'contentTertiary'}
        textAlign="center"
      >
        {due.text}
      </Text>
    ) : null}
  </Box>
);
