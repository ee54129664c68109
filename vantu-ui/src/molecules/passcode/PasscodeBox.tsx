import { Box, type BoxProps } from '../../atoms/Box';
import { PINCONDE_SMALL_DIMENSIONS } from '../../theme/pincode';
import { useDesignTheme } from '../../theme/useDesignTheme';

export interface PasscodeLook {
  /** For dark backdrops that can be seen through. */
  translucent?: boolean;
  sizeVariant?: 'DEFAULT' | 'SMALL';
}

interface PasscodeBoxProps extends BoxProps, PasscodeLook {
  variant: 'active' | 'empty' | 'filled' | 'masked';
}

/** The frame of one digit. */
export function PasscodeBox(props: PasscodeBoxProps) {
  const { variant, translucent, sizeVariant = 'DEFAULT', ...rest } = props;
  const { gbOnboardingPinCodeVariants, tlOnboardingPinCodeVariants } = useDesignTheme();
  const looks = translucent ? tlOnboardingPinCodeVariants : gbOnboardingPinCodeVariants;
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      {...looks.defaults}
      {...looks[variant]}
      {...(sizeVariant === 'SMALL' && PINCONDE_SMALL_DIMENSIONS)}
      {...rest}
    />
  );
}
