import type { ReactNode } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import type { QualificationDetail } from '@/domain/rewards/endpoints';
import { inOrder } from '@/domain/rewards/offerTexts';

type Props = {
  details?: QualificationDetail[];
  /** Follows each line but the first, which are small print. */
  terms?: ReactNode;
};

/** What the customer has to do for an offer, and then what else holds. */
export const QualificationDetails = ({ details = [], terms }: Props) =>
  inOrder(details).map(({ order = 0, qualification_detail }) => {
    const isSmallPrint = order > 1;
    return (
      <Text
        key={`${order}-${qualification_detail}`}
        variant={isSmallPrint ? 'title-xs-regular' : 'title-s-regular'}
        color={isSmallPrint ? 'contentTertiary' : 'contentPrimary'}
        marginBottom={order < details.length ? 'm' : undefined}
        testID={`qualification-detail-${order}`}
      >
        {qualification_detail}
        {isSmallPrint && terms ? <> {terms}</> : null}
      </Text>
    );
  });
