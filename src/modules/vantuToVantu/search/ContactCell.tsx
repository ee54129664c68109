/*
 * Draws one person as a tappable row: avatar, name, and a second line that getSecondaryLabel picks
 * from the user name or the phone numbers. The dot for a newcomer carries a spoken label, as
 * nothing else in the row tells that they are new.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ContactAvatar } from '@/components/ContactAvatar';
import { templateTs1 } from '@/core/strings/templateTs1';
import { toShownPhoneNumber } from '@/domain/vantuToVantu/directory/phoneNumbers';
import { generateContactUserName } from '@/domain/vantuToVantu/directory/recipients';
import './strings';
import '@/domain/vantuToVantu/directory/strings';

interface ContactCellProps {
  name: string;
  lastName?: string;
  userName?: string;
  /**
   * Only the first is ever shown; from two on, the row gives their count instead.
   */
  phoneNumbers?: { number: string }[];
  /** Points out someone who has just joined. */
  hasIndicator?: boolean;
  /**
   * Changes nothing but the color of the avatar's text.
   */
  isVantuUser?: boolean;
  onPress: () => void;
  analytics?: AnalyticsPair;
  testID: string;
}

export function ContactCell(props: ContactCellProps) {
  const { name, lastName, testID } = props;
  return (
    <SmallCell
      LeftmostColumn={
        <ContactAvatar
          name={name}
          lastName={lastName}
          backgroundColor="backgroundTertiary"
          textColor={props.isVantuUser ? 'contentLink' : 'contentSecondary'}
        />
      }
      leftColumnPrimaryLabel={lastName ? `${name} ${lastName}` : name}
      multilinePrimaryLabel
      leftColumnSecondaryLabel={getSecondaryLabel(props)}
      RightColumnPrimary={
        props.hasIndicator ? (
          <CircleWell
            size="xxs"
            color="accentA"
            role="img"
            accessibilityLabel={templateTs1('userContactIsNew')}
            testID={`${testID}-indicator`}
          />
        ) : undefined
      }
      onPress={props.onPress}
      analytics={props.analytics}
      testID={testID}
    />
  );
}

function getSecondaryLabel({ userName, phoneNumbers = [] }: ContactCellProps) {
  // A user name wins over any phone numbers.
  if (userName) return generateContactUserName(userName);
  const [first, second] = phoneNumbers;
  // A second number is enough to switch to a count, so three numbers pass 3, as text, to the
  // template.
  if (second) return templateTs1('userContactPhoneNumbers', { count: `${phoneNumbers.length}` });
  // With no number at all this is undefined, so the second label is left unset.
  return first && toShownPhoneNumber(first.number);
}
