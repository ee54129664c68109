import { Fragment } from 'react';
import { Platform } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { useKeyboardVisible } from '@/core/layout/useKeyboardVisible';
import type { PayAutosaveAmount } from '@/domain/banking/endpoints';
import { formatPayAutosaveAmount } from '@/domain/banking/pockets/payAutosaveAmounts';

interface AmountsRowProps {
  defaultValues: number[];
  type: PayAutosaveAmount['amount_type'];
  onPress: (amount: number) => void;
}

/** Amounts to pick from in place of typing one: on a phone right above its keyboard. */
export function AmountsRow({ defaultValues, type, onPress }: AmountsRowProps) {
  const isKeyboardVisible = useKeyboardVisible();
  // A computer has no keyboard that shows.
  if (!isKeyboardVisible && Platform.OS !== 'web') return null;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      marginBottom="s"
      testID="paycheck-autosave-presets"
    >
      {defaultValues.map((amount, index) => (
        <Fragment key={amount}>
          {index > 0 ? <Box width={1} height={24} backgroundColor="borderPrimary" /> : null}
          <PressableContainer
            flex={1}
            minHeight={44}
            alignItems="center"
            justifyContent="center"
            accessibilityRole="button"
            onPress={() => onPress(amount)}
            analytics={['PaycheckAutosavePreset', { amount, type }]}
            testID={`paycheck-autosave-preset-${amount}`}
          >
            <Text variant="title-s-medium">{formatPayAutosaveAmount(amount, type)}</Text>
          </PressableContainer>
        </Fragment>
      ))}
    </Box>
  );
}
