import { Linking } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { positionKey } from 'vantu-ui/utils/positionKey';
import { baseLogger } from '@/core/logger/baseLogger';
import { type MarkdownNode, readMarkdown } from './markdown';

interface MarkdownTextProps {
  children: string;
  color?: ColorKey;
  linkColor?: ColorKey;
  /** Without it, links open outside the app. */
  onLinkPress?: (link: string) => void;
  testID?: string;
}

/** A text that its writer has laid out: paragraphs, headings, lists, strong words, links. */
export function MarkdownText({
  children,
  testID,
  color,
  linkColor = 'contentLink',
  onLinkPress = openLink,
}: MarkdownTextProps) {
  return (
    <Box gap="xs" testID={testID}>
      <Blocks nodes={readMarkdown(children)} look={{ color, linkColor, onLinkPress }} />
    </Box>
  );
}

const openLink = (link: string) =>
  void Linking.openURL(link).catch((error) => baseLogger.warn('Link not opened', { error }));

interface Look {
  color?: ColorKey;
  linkColor: ColorKey;
  onLinkPress: (link: string) => void;
}

interface NodesProps {
  nodes: MarkdownNode[];
  look: Look;
}

const Blocks = ({ nodes, look }: NodesProps) =>
  nodes.map((node, position) => (
    <Block key={positionKey(node.token.type, position)} node={node} look={look} />
  ));

const HEADING_SIZES = { h1: 'xxl', h2: 'xl', h3: 'l', h4: 'm', h5: 's', h6: 'xs' } as const;

function Block({ node: { token, children }, look }: { node: MarkdownNode; look: Look }) {
  const blocks = <Blocks nodes={children} look={look} />;
  const text = (
    <Text variant="body-s-regular" color={look.color}>
      <Runs nodes={children} look={look} />
    </Text>
  );
  switch (token.type) {
    case 'heading_open': {
      const size = HEADING_SIZES[token.tag as keyof typeof HEADING_SIZES];
      return (
        <Text variant={`title-${size}-medium`} color={look.color} accessibilityRole="header">
          <Runs nodes={children} look={look} font={{ size: `title-${size}`, isStrong: true }} />
        </Text>
      );
    }
    case 'paragraph_open':
      return text;
    case 'bullet_list_open':
    case 'ordered_list_open': {
      const first = Number(token.attrGet('start') ?? 1);
      const isOrdered = token.type === 'ordered_list_open';
      return children.map((item, position) => (
        <Box key={positionKey('item', position)} flexDirection="row" gap="xs">
          <Text variant="body-s-regular" color={look.color}>
            {isOrdered ? `${first + position}.` : '•'}
          </Text>
          <Box flex={1} gap="xs">
            <Blocks nodes={item.children} look={look} />
          </Box>
        </Box>
      ));
    }
    case 'hr':
      return <Divider />;
    case 'tr_open':
      return (
        <Box flexDirection="row" gap="s">
          {blocks}
        </Box>
      );
    case 'th_open':
    case 'td_open':
      return <Box flex={1}>{text}</Box>;
    default:
      return blocks;
  }
}

interface Font {
  size: 'body-s' | `title-${(typeof HEADING_SIZES)[keyof typeof HEADING_SIZES]}`;
  isStrong?: boolean;
  isSlanted?: boolean;
}

/** What stands in one text. Words keep the size of what they stand in. */
const Runs = ({ nodes, look, font = { size: 'body-s' } }: NodesProps & { font?: Font }) =>
  nodes.map(({ token, children }, position) => {
    const key = positionKey(token.type, position);
    const runs = (own?: Partial<Font>) => (
      <Runs key={key} nodes={children} look={look} font={{ ...font, ...own }} />
    );
    const face = (own: Partial<Font>) => {
      const { size, isStrong, isSlanted } = { ...font, ...own };
      const name = isStrong ? (isSlanted ? 'bold-italic' : 'bold') : 'italic';
      return (
        <Text key={key} variant={`${size}-${name}`} color={look.color}>
          {runs(own)}
        </Text>
      );
    };
    switch (token.type) {
      case 'strong_open':
        return face({ isStrong: true });
      case 'em_open':
        return face({ isSlanted: true });
      case 's_open':
        return (
          <Text key={key} color={look.color} textDecorationLine="line-through">
            {runs()}
          </Text>
        );
      case 'link_open':
        return (
          <InlineLink
            key={key}
            color={look.linkColor}
            weight="regular"
            accessibilityRole="link"
            onPress={() => look.onLinkPress(token.attrGet('href') ?? '')}
          >
            {readWords(children)}
          </InlineLink>
        );
      case 'softbreak':
      case 'hardbreak':
        return '\n';
      case 'inline':
        return runs();
      default:
        return token.content;
    }
  });

/** A link is read out by its name, which therefore has one face. */
const readWords = (nodes: MarkdownNode[]): string =>
  nodes.map(({ token, children }) => token.content || readWords(children)).join('');
