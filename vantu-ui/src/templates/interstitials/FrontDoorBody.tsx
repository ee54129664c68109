import type { ImageSourcePropType } from 'react-native';
import type { IconName } from '../../icons/icons';
import { SectionTitle } from '../../molecules/SectionTitle';
import { BulletPlatter, type BulletPlatterItem } from '../../organisms/interstitial/BulletPlatter';
import { Text } from '../../organisms/interstitial/Text';
import { InterstitialIllustration } from './InterstitialIllustration';
import { ScrollIndicator } from './ScrollIndicator';
import { ValuePropGroup, ValuePropGroupItem, type ValuePropItem } from './ValuePropGroup';

export interface FrontDoorBodyProps {
  /** A paragraph below the headline. */
  titleBody?: string;
  scrollIndicatorTitle?: string;
  scrollIndicatorIcon?: IconName;
  valuePropGroupItems?: readonly ValuePropItem[];
  bulletPlatterTitle?: string;
  bulletPlatterItems?: readonly BulletPlatterItem[];
  bottomImageSource?: ImageSourcePropType;
  bottomImageHeight?: number;
  bottomValuePropGroupItem?: ValuePropItem;
  testID?: string;
}

/** What there is to read below the headline of a product's front door. */
export function FrontDoorBody(props: FrontDoorBodyProps) {
  const {
    titleBody,
    valuePropGroupItems,
    bulletPlatterItems,
    bulletPlatterTitle,
    bottomImageSource,
    bottomImageHeight = 240,
    bottomValuePropGroupItem,
    testID,
    scrollIndicatorTitle,
    scrollIndicatorIcon,
  } = props;
  const hasMore = Boolean(valuePropGroupItems?.length || bulletPlatterItems?.length);
  return (
    <>
      {titleBody ? (
        <Text textAlign="center" testID={`${testID}-title`}>
          {titleBody}
        </Text>
      ) : null}
      {hasMore ? (
        <ScrollIndicator
          title={scrollIndicatorTitle}
          iconName={scrollIndicatorIcon}
          testID={`${testID}-scroll-indicator`}
        />
      ) : null}
      {valuePropGroupItems?.length ? (
        <ValuePropGroup items={valuePropGroupItems} testID={`${testID}-value-prop-group`} />
      ) : null}
      {bulletPlatterItems?.length ? (
        <>
          {bulletPlatterTitle ? (
            <SectionTitle
              size="large"
              marginHorizontal="m"
              title={bulletPlatterTitle}
              testID={`${testID}-bullet-platter`}
            />
          ) : null}
          <BulletPlatter items={bulletPlatterItems} testID={`${testID}-bullet-platter`} />
        </>
      ) : null}
      {bottomImageSource ? (
        <InterstitialIllustration
          containerHeight={bottomImageHeight}
          imageHeight={bottomImageHeight}
          imageSource={bottomImageSource}
        />
      ) : null}
      {bottomValuePropGroupItem ? (
        <ValuePropGroupItem
          {...bottomValuePropGroupItem}
          testID={`${testID}-${bottomValuePropGroupItem.id}`}
        />
      ) : null}
    </>
  );
}
