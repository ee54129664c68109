/*
 * Renders small print as one Text in which the marked words become links to the direct deposit
 * help page. The text is split into runs in reading order; marker runs turn into links, and the
 * others stay plain strings.
 */
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { positionKey } from 'vantu-ui/utils/positionKey';
import { splitTextWithMarkers } from '@/core/format/text';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface BankingDisclosureProps {
  text?: string;
  textColor?: ColorKey;
}

/** Small print in which the words for direct deposits lead to the page that explains them. */
export function BankingDisclosure({ text, textColor = 'contentTertiary' }: BankingDisclosureProps) {
  // A missing text and an empty one both render nothing, so callers can pass an optional string as
  // it is.
  if (!text) return null;
  // The marker comes from the string table, so a text gets its link only if it uses that same
  // wording.
  const runs = splitTextWithMarkers({ text, markers: [templateTs1('directDeposits')] });
  return (
    <Text variant="title-xs-regular" color={textColor}>
      {runs.map(({ text: words, isMarker }, index) =>
        isMarker ? (
          <InlineLink
            key={positionKey(words, index)}
            accessibilityRole="link"
            color={textColor}
            onPress={() => openUrlInBrowser(config.DIRECT_DEPOSIT_HELP_URL)}
            testID="direct-deposits-link"
          >
            {words}
          </InlineLink>
        ) : (
          words
        ),
      )}
    </Text>
  );
}
