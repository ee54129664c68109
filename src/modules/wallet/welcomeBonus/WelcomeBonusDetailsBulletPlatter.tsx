/*
 * Turns the details of a bonus into bullets whose subtitles mix plain text and links. The words
 * for each detail are chosen by getDetailContent for the given reader, and each part then asks
 * getWay whether its action leads somewhere. A part without a way is still shown, only not as a
 * link.
 */
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import type { IconName } from 'vantu-ui/icons/icons';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { positionKey } from 'vantu-ui/utils/positionKey';
import type { BonusDetail, BonusDetailPart } from '@/domain/points/endpoints';
import { type BonusReader, getDetailContent } from './bonusDetails';

interface WelcomeBonusDetailsBulletPlatterProps {
  detailsItems: readonly BonusDetail[];
  reader: BonusReader;
  /** Nothing for an action that leads nowhere. */
  getWay: (action: string) => (() => void) | undefined;
  testID: string;
}

/** By position; further details have the last one. */
const ICONS: readonly IconName[] = ['GoalsShopping', 'GenericMoneyStack', 'CardCard'];

/** What the bonus brings, a line each. */
export function WelcomeBonusDetailsBulletPlatter(props: WelcomeBonusDetailsBulletPlatterProps) {
  const { detailsItems, reader, getWay } = props;
  const testID = `${props.testID}-bullet-platter`;
  // Without details no empty platter is drawn.
  if (detailsItems.length === 0) return null;
  // Test IDs count from 1 while the icons count from 0. The first detail gets an ID ending in
  // item-1 and ICONS[0]; a fourth finds no ICONS[3] and falls back to CardCard.
  const items = detailsItems.map((detail, index) => {
    const itemID = `${testID}-item-${index + 1}`;
    return {
      id: itemID,
      testID: itemID,
      title: detail.title,
      icon: { name: ICONS[index] ?? 'CardCard' },
      subtitle: (
        <Text variant="title-xs-regular" color="contentSecondary" testID={`${itemID}-subtitle`}>
          {getDetailContent(detail, reader).map((part, position) => (
            <DetailPart
              key={positionKey('part', position)}
              part={part}
              getWay={getWay}
              testID={`${itemID}-subtitle`}
            />
          ))}
        </Text>
      ),
    };
  });
  return <BulletPlatter items={items} testID={testID} />;
}

interface DetailPartProps extends Pick<WelcomeBonusDetailsBulletPlatterProps, 'getWay'> {
  part: BonusDetailPart;
  testID: string;
}

function DetailPart({ part, getWay, testID }: DetailPartProps) {
  // A bare string is wrapped as an object with only its copy, so both shapes go the same way from
  // here and a string has no action.
  const { copy, action_type: action } = typeof part === 'string' ? { copy: part } : part;
  // A missing action stops here, so getWay is called only with a real one.
  const follow = action && getWay(action);
  if (!follow) return <Text color="contentSecondary">{copy}</Text>;
  return (
    <InlineLink
      underline={false}
      product="Wallet"
      onPress={follow}
      analytics={['WelcomeBonusDetailsBulletPlatterItemLink']}
      testID={testID}
    >
      {copy}
    </InlineLink>
  );
}
