import { ThemedText, type ThemedTextProps } from '../atoms/ThemedText';
import { splitTextWithEmojis } from './emojiRuns';
import { getEmojiFontSize, getFontData } from './fontData';

interface EmojiTextProps extends Omit<ThemedTextProps, 'children'> {
  children: string;
}

export function EmojiText({ children, variant, ...rest }: EmojiTextProps) {
  const { fontSize, fontFamily } = getFontData(rest.style);
  const emojiSize = getEmojiFontSize(variant, fontSize, fontFamily);
  const runProps = propsOfRuns(rest);
  const runs = splitTextWithEmojis(children).map((run, position) => ({
    ...run,
    key: `${run.type}-${position}`,
  }));
  return (
    <ThemedText {...rest}>
      {runs.map(({ type, value, key }) => (
        <ThemedText
          key={key}
          {...runProps}
          variant={variant}
          {...(type === 'emoji' && emojiSize ? { fontSize: emojiSize } : {})}
        >
          {value}
        </ThemedText>
      ))}
    </ThemedText>
  );
}

/** Room around the text and presses belong to the whole, not to each of its runs. */
const OF_THE_WHOLE = /^(margin|padding|gap|flex|align|width|height|min|max|on[A-Z])/;

const propsOfRuns = (props: object): object =>
  Object.fromEntries(Object.entries(props).filter(([name]) => !OF_THE_WHOLE.test(name)));
