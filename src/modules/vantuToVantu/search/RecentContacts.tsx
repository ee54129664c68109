import { ScrollView } from 'react-native';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { positionKey } from 'vantu-ui/utils/positionKey';
import { ContactAvatar } from '@/components/ContactAvatar';
import { parseUserMonogramColor } from '@/components/PradelContactAvatar';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { VantuContact } from '@/domain/vantuToVantu/endpoints';
import { ContactsTitle } from './UserContacts';
import './strings';

interface RecentContactsProps {
  contacts: VantuContact[];
  onContactPress: (contact: VantuContact) => void;
}

export const RecentContacts = ({ contacts, onContactPress }: RecentContactsProps) => (
  <Box>
    <ContactsTitle title={templateTs1('vantuToVantuShortcut')} />
    <ContactCarousel
      contactItems={contacts.map((contact) => ({
        color: parseUserMonogramColor(contact.monogram_color_name),
        name: contact.preferred_name || contact.first_name,
        lastName: contact.last_name,
      }))}
      onPressContact={(index) => contacts[index] && onContactPress(contacts[index])}
      analytics={['VantuToVantuRecentContacts']}
      testID="recent-contacts"
    />
  </Box>
);

interface ContactCarouselProps {
  /** Colours come from the back end by name, which may be one that this version doesn't know. */
  contactItems: { color: string; name: string; lastName: string }[];
  onPressContact: (index: number) => void;
  analytics?: AnalyticsPair;
  testID: string;
}

const ITEM_WIDTH = 84;

/** A row of people that scrolls sideways. */
function ContactCarousel(props: ContactCarouselProps) {
  const { colors } = useDesignTheme();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      testID={props.testID}
    >
      {props.contactItems.map(({ color, name, lastName }, index) => (
        <PressableContainer
          key={positionKey(name, index)}
          width={ITEM_WIDTH}
          alignItems="center"
          padding="tiny"
          accessibilityLabel={`${name} ${lastName}`}
          onPress={() => props.onPressContact(index)}
          analytics={props.analytics}
          testID={`${props.testID}-item-${index}`}
        >
          <ContactAvatar
            name={name}
            lastName={lastName}
            size="xxl"
            textVariant="title-l-bold"
            backgroundColor={color in colors ? (color as ColorKey) : 'accentA'}
          />
          <Text variant="body-xs-medium" numberOfLines={1} marginTop="xs">
            {name}
          </Text>
          <Text variant="body-xs-regular" color="contentSecondary" numberOfLines={1}>
            {lastName}
          </Text>
        </PressableContainer>
      ))}
    </ScrollView>
  );
}
