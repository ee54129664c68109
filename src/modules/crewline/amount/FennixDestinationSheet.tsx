import type { RefObject } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PaymentMethod } from '@/domain/crewline/endpoints';
import { useAdvancePaymentMethodItems } from './useAdvancePaymentMethodItems';
import '../strings';

interface Props {
  actionSheetRef: RefObject<SheetHandle | null>;
  onSelect: (paymentMethod: PaymentMethod) => void;
}

/** Where an advance can be paid. */
export function FennixDestinationSheet({ actionSheetRef, onSelect }: Props) {
  const items = useAdvancePaymentMethodItems({
    onSelect(paymentMethod) {
      actionSheetRef.current?.close();
      onSelect(paymentMethod);
    },
  });
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      analytics={['CrewlineFennixDestinationSheet']}
      headerText={templateTs1('fennixDestinationSheetHeader')}
      testID="fennix-destination"
    >
      <Box paddingHorizontal="gutter" paddingBottom="gutter">
        {items.map(({ key, iconName, title, subtitle, closedText, onPress }, index) => (
          <SmallCell
            key={key}
            hapticFeedback
            LeftmostColumn={<VANTUIcon name={iconName} size="m" product="Crewline" />}
            leftColumnPrimaryLabel={title}
            leftColumnSecondaryLabel={subtitle}
            leftColumnTertiaryLabel={closedText}
            chevron={onPress !== undefined}
            borderBottom={index < items.length - 1}
            accessibilityRole={onPress && 'button'}
            onPress={onPress}
            testID={`fennix-destination-${key}`}
          />
        ))}
      </Box>
    </ActionSheet>
  );
}
