/*
 * Draws an action sheet with a scrolling list of terms, each a centred heading over its text. The
 * owner holds the ref through which the sheet is handled and passes the terms in; the sheet keeps
 * no state of its own. Each text goes through MarkdownText, and the import of the local strings
 * registers the sheet's header.
 */
import type { Ref } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { useSafeInsets } from 'vantu-ui/hooks/useSafeInsets';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { MarkdownText } from '@/components/markdown/MarkdownText';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface TermsSheetProps {
  actionSheetRef: Ref<SheetHandle>;
  /**
   * Drawn in the order given. The title is also the React key, so two terms in one sheet should
   * not share a title.
   */
  terms: readonly { title: string; text: string }[];
  analyticsName: string;
  testID: string;
}

/** What the customer agrees to, to read in full. */
export function TermsSheet({ actionSheetRef, terms, analyticsName, testID }: TermsSheetProps) {
  // Added as padding inside the scrolled content, so that the last lines can be scrolled clear of
  // the screen's lower edge.
  const { bottom } = useSafeInsets();
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      analytics={[analyticsName]}
      snapPoints={['90%']}
      headerText={templateTs1('termsSheetTitle')}
      testID={testID}
    >
      <ActionSheetScrollLayout testID={`${testID}-layout`}>
        <Box gap="l" paddingTop="xs" style={{ paddingBottom: bottom }}>
          {terms.map(({ title, text }) => (
            <Box key={title} gap="s">
              <Text variant="title-xl-bold" textAlign="center" accessibilityRole="header">
                {title}
              </Text>
              <MarkdownText color="contentPrimary">{text}</MarkdownText>
            </Box>
          ))}
        </Box>
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}
