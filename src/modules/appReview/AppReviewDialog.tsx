import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useDialogText } from 'vantu-ui/accessibility/useDialogText';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { TextInputComponent } from 'vantu-ui/molecules/textInput/TextInputComponent';
import { Dialog, DialogTitle } from 'vantu-ui/organisms/dialog/Dialog';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { storeReview } from '@/platform/storeReview';
import { AppReviewStars } from './AppReviewStars';
import { useAppReview } from './useAppReview';
import './strings';

/** Asks for stars; the happy go on to the store, the others can say why not. */
export function AppReviewDialog() {
  const { goBack } = useNavigation();
  const text = useDialogText();
  const review = useAppReview(useAnalyticsTrack(), storeReview, goBack);
  const asks = review.isFeedbackRequired
    ? {
        header: templateTs1('appReviewFeedbackHeader'),
        body: templateTs1('appReviewFeedbackBody'),
      }
    : { header: templateTs1('appReviewHeader'), body: templateTs1('appReviewBody') };

  return (
    <Dialog
      visible
      accessibilityLabel={asks.header}
      onCloseButton={goBack}
      closeButtonAnalytics={['AppReviewClose']}
      testID="app-review-dialog"
    >
      <DialogTitle key={asks.header}>{asks.header}</DialogTitle>
      <Text
        {...text}
        variant="body-s-regular"
        color="contentSecondary"
        textAlign="center"
        marginTop="xs"
      >
        {asks.body}
      </Text>
      <AppReviewStars rating={review.rating} onRate={review.updateRating} />
      {review.isFeedbackRequired ? (
        <FeedbackField value={review.feedback} onChangeText={review.setFeedback} />
      ) : null}
      <Box marginTop="xl">
        <Button
          disabled={!review.submitEnabled}
          loading={review.isLoading}
          onPress={review.rate}
          analytics={['AppReviewSubmit']}
          testID="app-review-submit"
        >
          {templateTs1('appReviewSubmit')}
        </Button>
      </Box>
    </Dialog>
  );
}

type FeedbackFieldProps = { value?: string; onChangeText: (text: string) => void };

/** Room for a few sentences. */
function FeedbackField({ value, onChangeText }: FeedbackFieldProps) {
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
