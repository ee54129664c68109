import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { VantuContact } from '@/domain/vantuToVantu/DirectoryItem';
import { ContactCell } from './ContactCell';
import { ContactsTitle } from './ContactsTitle';
import './strings';

interface SearchResultProps {
  user?: VantuContact;
  onContactPress: (user: VantuContact) => void;
  analytics?: AnalyticsPair;
  testID: string;
}

/** What the search among all app users found. */
export function VantuToVantuSearchResult(props: SearchResultProps) {
  const { user, testID } = props;
  return (
    <AnimatedBox disabledExiting aria-live="polite" testID={testID}>
      {user ? <ContactsTitle title={templateTs1('userContactAtVantu')} /> : null}
      <Card variant="flat" marginTop={user ? undefined : 'm'} marginBottom="none">
        {user ? (
          <ContactCell
            isVantuUser
            name={user.preferred_name}
            lastName={user.last_name}
            userName={user.username}
            onPress={() => props.onContactPress(user)}
            analytics={props.analytics}
            testID={`contact-cell-${user.username}`}
          />
        ) : (
          <SmallCell
            chevron={false}
            leftColumnSecondaryLabel={templateTs1('userContactSearchGlobalUser')}
            multilineSecondaryLabel
            testID={`${testID}-nobody`}
          />
        )}
      </Card>
    </AnimatedBox>
  );
}
