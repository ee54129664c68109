import { addStrings } from '@/core/strings/stringTable';

addStrings({
  appReviewHeader: 'How do you like Tamlo?',
  appReviewBody: 'Tap a star to rate the app.',
  appReviewFeedbackHeader: 'What could we do better?',
  appReviewFeedbackBody: 'We read everything you write.',
  appReviewFeedbackLabel: 'Your feedback',
  appReviewStarLabel: '${stars} of ${total} stars',
  appReviewStarsLabel: 'Your rating',
  appReviewSubmit: 'Send',
});
