import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../atoms/Box';
import { InlineLink } from '../atoms/InlineLink';
import { Text, type TextProps } from '../atoms/Text';
import { openUrlInBrowser } from '../browser/openUrlInBrowser';
import type { ColorKey } from '../theme/colors';
import { positionKey } from '../utils/positionKey';

interface DisclaimerLink {
  text?: string;
  /** What the server calls the link's words. */
  copy?: string;
  url: string;
  testID?: string;
}

/** A piece of small print: plain words, or words that open a page. */
type DisclaimerPart = string | DisclaimerLink;

/** Small print among a page's content. */
export const BodyDisclaimer = (props: BoxProps) => (
  <Box marginHorizontal="xxl" marginVertical="m" {...props} />
);

export const DisclaimerText = (props: TextProps) => (
  <Text variant="title-xs-regular" color="contentTertiary" textAlign="center" {...props} />
);

interface DisclaimerBodyProps {
  disclaimerParts: readonly DisclaimerPart[];
  bold?: boolean;
  textVariant?: TextProps['variant'];
  linkVariant?: TextProps['variant'];
  textColor?: ColorKey;
  linkColor?: ColorKey;
}

/** Small print for a `Text` around it; its links open over the screen by themselves. */
export function DisclaimerBody(props: DisclaimerBodyProps) {
  const {
    disclaimerParts,
    bold,
    linkVariant = 'title-xs-regular',
    textVariant = bold ? 'title-xs-bold' : 'title-xs-regular',
    textColor = 'contentTertiary',
    linkColor = 'contentTertiary',
  } = props;
  return disclaimerParts.map((part, index) =>
    typeof part === 'string' ? (
      <Text key={positionKey('text', index)} variant={textVariant} color={textColor}>
        {`${part} `}
      </Text>
    ) : (
      <Text key={positionKey('link', index)} variant={linkVariant} color={linkColor}>
        <InlineLink
          color={linkColor}
          onPress={() => openUrlInBrowser(part.url)}
          testID={part.testID}
        >
          {part.text || part.copy}
        </InlineLink>{' '}
      </Text>
    ),
  );
}

interface DisclaimerTextWithLinkProps {
  disclaimerParts: readonly DisclaimerPart[];
  textVariant?: TextProps['variant'];
  textColor?: ColorKey;
  linkColor?: ColorKey;
  /** Receives the address of the link pressed. */
  onPress?: (url: string) => void;
}

/** Small print for a `Text` around it, in which the parts flow as one paragraph. */
export function DisclaimerTextWithLink(props: DisclaimerTextWithLinkProps) {
  const {
    disclaimerParts,
    textVariant = 'title-xs-regular',
    onPress,
    textColor = 'contentTertiary',
    linkColor = 'contentTertiary',
  } = props;
  return disclaimerParts.map((part, index) => (
    <Text key={positionKey('disclaimer', index)} variant={textVariant} color={textColor}>
      {typeof part === 'string' ? (
        part
      ) : (
        <InlineLink color={linkColor} onPress={() => onPress?.(part.url)} testID={part.testID}>
          {part.text || part.copy}
        </InlineLink>
      )}
    </Text>
  ));
}

const TEXT = { variant: 'title-xs-regular', color: 'contentTertiary', marginRight: 'xs' } as const;

interface NumberDisclaimerProps {
  disclaimerParts: readonly DisclaimerPart[];
  legendNumber: number;
}

/** Small print that a number elsewhere on the page points to. */
export const NumberDisclaimer = ({ disclaimerParts, legendNumber }: NumberDisclaimerProps) => (
  <Box flexDirection="row">
    <Text {...TEXT}>{`${legendNumber}. `}</Text>
    <Text {...TEXT} flex={1}>
      <DisclaimerBody disclaimerParts={disclaimerParts} />
    </Text>
  </Box>
);

const BULLET_WIDTH = 16;

interface BulletItem {
  /** The mark before the text, such as "1." */
  bullet: string;
  disclaimer: ReactNode;
}

interface BulletDisclaimerProps extends Omit<BoxProps, 'children'> {
  bulletItems?: readonly BulletItem[];
  textVariant?: TextProps['variant'];
}

/** Small print as a list, with an empty line below each item. */
export function BulletDisclaimer(props: BulletDisclaimerProps) {
  const { bulletItems, textVariant = 'title-xs-regular', ...rest } = props;
  if (!bulletItems?.length) return null;
  const text = { variant: textVariant, color: 'contentTertiary' } as const;
  return (
    <BodyDisclaimer {...rest}>
      {bulletItems.map(({ bullet, disclaimer }, index) => (
        <Box key={positionKey('bullet-bulletin', index)} flexDirection="row">
          <Box minWidth={BULLET_WIDTH}>
            <Text {...text}>{bullet}</Text>
          </Box>
          <Text {...text} flex={1} marginRight="m">
            {disclaimer}
            {'\n '}
          </Text>
        </Box>
      ))}
    </BodyDisclaimer>
  );
}
