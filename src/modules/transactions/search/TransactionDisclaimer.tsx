/*
 * Draws a centred line of text that ends in a link to the statements in the profile. The link sits
 * inside the same text, so it wraps with the sentence, and the space before it comes from the end
 * of the first string.
 */
import { useNavigation } from '@react-navigation/native';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { BodyDisclaimer } from 'vantu-ui/molecules/disclaimers/BodyDisclaimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Leads on to the statements, which hold what a search doesn't reach. */
export function TransactionDisclaimer({ testID }: { testID?: string }) {
  // Taken from the navigation context, so this needs a navigator above it.
  const { navigate } = useNavigation();
  return (
    <BodyDisclaimer testID={testID}>
      <Text variant="title-xs-regular" color="contentTertiary" textAlign="center">
        {templateTs1('customDateRangeDisclaimer')}
        <Text variant="title-xs-medium" color="accentA">
          <InlineLink
            color="accentA"
            onPress={() => navigate('Profile', { screen: 'Statements' })}
            analytics={['TransactionSearchStatements']}
            testID={testID}
          >
            {templateTs1('customDateRangeDisclaimerTooltip')}
          </InlineLink>
        </Text>
      </Text>
    </BodyDisclaimer>
  );
}
