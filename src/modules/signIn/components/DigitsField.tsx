import { TextInput, type TextInputProps } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

type Props = Omit<TextInputProps, 'style'> & { label?: string; error?: string };

export function DigitsField({ label, error, ...input }: Props) {
  const { colors, textVariants } = useDesignTheme();
  return (
    <Box gap="xs">
      <TextInput
        accessibilityLabel={label}
        allowFontScaling={false}
        autoFocus
        inputMode="numeric"
        placeholder={label}
        placeholderTextColor={colors.contentQuaternary}
        {...input}
        style={{
          ...textVariants['title-l-bold'],
          backgroundColor: colors.backgroundTertiary,
          borderColor: error ? colors.accentE : colors.borderInput,
          borderRadius: 16,
          borderWidth: 1,
          color: colors.contentPrimary,
          padding: 16,
        }}
      />
      <Text variant="body-s-regular" color="accentE" accessibilityLiveRegion="polite">
        {error}
      </Text>
    </Box>
  );
}
