import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

interface AddressInputBoxProps {
  isDisabled?: boolean;
  children: ReactNode;
}

/** The frame that makes a cell look like a text field. */
export function AddressInputBox({ isDisabled = false, children }: AddressInputBoxProps) {
  const { defaults, disabled } = useDesignTheme().textInputBoxVariants;
  const { borderRadius, borderWidth, paddingHorizontal, minHeight } = defaults;
  const { borderColor, backgroundColor } = isDisabled ? disabled : defaults;
  return (
    <Box
      borderRadius={borderRadius}
      borderWidth={borderWidth}
      paddingHorizontal={paddingHorizontal}
      minHeight={minHeight}
      borderColor={borderColor}
      backgroundColor={backgroundColor}
      justifyContent="center"
    >
      {children}
    </Box>
  );
}
