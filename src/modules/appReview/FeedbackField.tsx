import { useState } from 'react';
import { TextInputComponent } from 'vantu-ui/molecules/textInput/TextInputComponent';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

type FeedbackFieldProps = { value?: string; onChangeText: (text: string) => void };

/** Room for a few sentences. */
export function FeedbackField({ value, onChangeText }: FeedbackFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  const { colors, textVariants } = useDesignTheme();
  const label = templateTs1('appReviewFeedbackLabel');
  return (
    <TextInputComponent
      multiline
      value={value}
      onChangeText={onChangeText}
      placeholder={label}
      accessibilityLabel={label}
      placeholderTextColor={colors.contentTertiary}
      marginTop="m"
      padding="s"
      height={112}
      borderWidth={1}
      borderRadius={12}
      borderColor={isFocused ? 'borderFocus' : 'borderInputPrimary'}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      backgroundColor="backgroundSecondary"
      color="contentPrimary"
      style={[textVariants['body-m-regular'], { textAlignVertical: 'top' }]}
      testID="app-review-feedback"
    />
  );
}
