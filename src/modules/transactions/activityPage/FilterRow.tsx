import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

interface FilterRowProps {
  header?: string;
  children: ReactNode;
  testID?: string;
}

/** Leaves room for the shadow of the pills. */
const HEIGHT = 50;

/** Filter pills side by side, which scroll where there are many. */
export function FilterRow({ header, children, testID }: FilterRowProps) {
  const { spacing } = useDesignTheme();
  return (
    <Box marginBottom={header ? 's' : undefined}>
      {header ? (
        <Text
          variant="title-xs-regular"
          color="contentTertiary"
          marginHorizontal="gutter"
          marginVertical="xs"
        >
          {header}
        </Text>
      ) : null}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={{ height: HEIGHT }}
        contentContainerStyle={{ paddingHorizontal: spacing.m, gap: spacing.xs }}
        testID={testID}
      >
        {children}
      </ScrollView>
    </Box>
  );
}
