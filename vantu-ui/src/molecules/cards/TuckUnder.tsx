import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { Text } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import {
  getProductButtonColor,
  getProductColor,
  type ProductShade,
} from '../../theme/getProductColor';
import type { ProductName } from '../../theme/productNames';
import { Button } from '../button/Button';
import { CircleWell } from '../CircleWell';
import { SmallCell } from '../cells/baseCells';
import { Card } from './Card';

const TUCK_UNDER_HEIGHT = 60;

interface TuckUnderProps {
  header: string;
  /** It is higher when its text needs more; "wrap" makes it no higher than that. */
  height?: number | 'wrap';
  icon?: IconName;
  multilinePrimaryLabel?: boolean;
  onPress?: () => void;
  /** What a press does; without it there is no button either. */
  pressableText?: string;
  product?: ProductName;
  /** What takes the press: all of it, which "cta" says in words, or only a button. */
  variant?: 'standard' | 'cta' | 'button';
  analytics?: AnalyticsPair;
  testID?: string;
}

/** A slim card in a product's colour that offers what goes with the card above it. */
export function TuckUnder(props: TuckUnderProps) {
  const {
    header,
    height = TUCK_UNDER_HEIGHT,
    icon,
    multilinePrimaryLabel,
    onPress,
    pressableText,
    product = 'Brand',
    variant = 'standard',
    analytics,
    testID,
  } = props;
  const shade = (name: ProductShade) => getProductColor({ product, variant: name }).themeColorKey;
  const hasButton = variant === 'button';
  const control = { onPress, analytics, testID };
  return (
    <Card
      minHeight={height === 'wrap' ? undefined : height}
      justifyContent="center"
      backgroundColor={shade('ExtraDark')}
      borderWidth={1}
      borderColor={shade('PrimaryAlpha')}
      marginBottom="none"
      testID={`${testID}-container`}
    >
      <SmallCell
        {...(hasButton ? { testID } : control)}
        LeftmostColumn={
          icon ? (
            <CircleWell color={shade('Light')} testID={`${testID}-icon-well`}>
              <VANTUIcon name={icon} color={shade('Dark')} size="l" testID={`${testID}-icon`} />
            </CircleWell>
          ) : undefined
        }
        leftColumnPrimaryLabel={{ text: header, color: shade('Primary') }}
        multilinePrimaryLabel={multilinePrimaryLabel}
        RightColumnPrimary={
          pressableText && variant === 'cta' ? (
            <Text variant="title-s-bold" color={shade('Primary')}>
              {pressableText}
            </Text>
          ) : undefined
        }
        RightmostColumn={
          pressableText && hasButton ? (
            <Button size="small" color={getProductButtonColor(product)} {...control}>
              {pressableText}
            </Button>
          ) : undefined
        }
        chevron={!hasButton && onPress !== undefined}
        chevronColor={shade('Light')}
      />
    </Card>
  );
}
