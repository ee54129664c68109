import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import {
  selectIsCreditCardUser,
  selectIsPayLaterUser,
} from '@/core/enrollments/enrollmentSelectors';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Where a customer who may do little in the app is helped. */
export function ProfileRestrictedCard({ isUserRestricted }: { isUserRestricted: boolean }) {
  const isCreditCardUser = useAppSelector(selectIsCreditCardUser);
  const isPayLaterUser = useAppSelector(selectIsPayLaterUser);
  if (!isUserRestricted) return null;
  return (
    <Card testID="profile-restricted" paddingBottom="m">
      <SectionTitle
        size="small"
        title={templateTs1('accountRestrictedHeader')}
        testID="profile-restricted"
      />
      <Paragraph
        beginning={templateTs1('accountRestrictedBodyTamloCS')}
        link={templateTs1('accountRestrictedBodyTamloCSLink')}
        end={templateTs1('accountRestrictedBodyTamloCSEnd')}
        url={config.VANTU_CONTACT_CUSTOMER_SERVICE_URL}
      />
      {isCreditCardUser ? (
        <Paragraph
          isLater
          beginning={templateTs1('accountRestrictedBodyOstrane')}
          link={templateTs1('accountRestrictedBodyOstraneLink')}
          end={templateTs1('accountRestrictedBodyOstraneEnd')}
          url={config.OSTRANE_LOGIN_URL}
        />
      ) : null}
      {isPayLaterUser ? (
        <Paragraph
          isLater
          beginning={templateTs1('accountRestrictedBodyVostrel')}
          link={templateTs1('accountRestrictedBodyVostrelLink')}
          end={templateTs1('accountRestrictedBodyVostrelEnd')}
          url={config.VOSTREL_PAUSED_LOAN_URL}
        />
      ) : null}
    </Card>
  );
}

type ParagraphProps = {
  beginning: string;
  link: string;
  end: string;
  url: string;
  isLater?: boolean;
};

const Paragraph = ({ beginning, link, end, url, isLater = false }: ParagraphProps) => (
  <Text variant="body-s-regular" color="contentSecondary" paddingHorizontal="s">
    {isLater ? '\n' : ''}
    {beginning}
    <InlineLink accessibilityRole="link" underline={false} onPress={() => openUrlInBrowser(url)}>
      {link}
    </InlineLink>
    {end}
  </Text>
);
