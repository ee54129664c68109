import { type ReactNode, useState } from 'react';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { useProductColor } from '../../hooks/useProductColor';
import type { ProductName } from '../../theme/productNames';
import { BaseGradientOfferCardBackground } from './BaseGradientOfferCardBackground';

const HEADER_CARD_HEIGHT = 216;
const ICON_CARD_HEIGHT = 356;
const HEADER_SIZE = 48;

export interface GradientOfferCardProps {
  /** A large word or figure above the title. */
  header?: string;
  /** A picture in the header's place; the card is taller then. */
  icon?: ReactNode;
  eyebrow?: string;
  title: string;
  description?: string;
  product?: ProductName;
  testID?: string;
}

/** One benefit on a glowing card. */
export function GradientOfferCard(props: GradientOfferCardProps) {
  const { header, icon, eyebrow, title, description, product = 'Brand', testID } = props;
  const minHeight = icon ? ICON_CARD_HEIGHT : HEADER_CARD_HEIGHT;
  const [size, setSize] = useState({ width: 0, height: minHeight });
  const { themeColorKey } = useProductColor({ product, variant: 'Primary' });
  return (
    <Box
      minHeight={minHeight}
      borderRadius={16}
      paddingHorizontal="xxl"
      paddingVertical="l"
      overflow="hidden"
      alignItems="center"
      justifyContent="center"
      onLayout={({ nativeEvent: { layout } }) =>
        setSize({ width: layout.width, height: layout.height })
      }
      testID={testID}
    >
      <BaseGradientOfferCardBackground {...size} product={product} />
      {icon ? <Box marginBottom="l">{icon}</Box> : null}
      {header ? (
        <Text
          variant="title-xxl-bold-corvel"
          fontSize={HEADER_SIZE}
          lineHeight={HEADER_SIZE}
          textAlign="center"
          marginBottom="s"
          testID={`${testID}-text`}
        >
          {header}
        </Text>
      ) : null}
      {eyebrow ? (
        <Text
          variant="body-xs-bold"
          textTransform="uppercase"
          color={themeColorKey}
          textAlign="center"
          marginBottom="tiny"
          testID={`${testID}-eyebrow`}
        >
          {eyebrow}
        </Text>
      ) : null}
      <Text
        variant={header ? 'title-m-bold-corvel' : 'title-l-bold-corvel'}
        textAlign="center"
        testID={`${testID}-title`}
      >
        {title}
      </Text>
      {description ? (
        <Text
          variant="title-xs-regular"
          color="contentSecondary"
          textAlign="center"
          marginTop="xs"
          testID={`${testID}-description`}
        >
          {description}
        </Text>
      ) : null}
    </Box>
  );
}
