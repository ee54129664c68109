import MarkdownIt, { type Token } from 'markdown-it';

/**
 * What texts of the back end and of agents may hold. Pictures, quotes and blocks of code stay what was
 * written: nobody means them in a chat, and whoever begins a line with ">" or blanks wants it read so.
 */
const parser = new MarkdownIt({ typographer: false }).disable([
  'image',
  'blockquote',
  'code',
  'fence',
]);

export interface MarkdownNode {
  token: Token;
  children: MarkdownNode[];
}

/** The parts of a text, each with what it holds. */
export const readMarkdown = (text: string): MarkdownNode[] => nest(parser.parse(text, {}));

/** The parser lists what opens and closes one after the other. */
function nest(tokens: Token[]): MarkdownNode[] {
  const root: MarkdownNode[] = [];
  const open = [root];
  for (const token of tokens) {
    if (token.nesting === -1) {
      open.pop();
      continue;
    }
    const node = { token, children: nest(token.children ?? []) };
    open.at(-1)?.push(node);
    if (token.nesting === 1) open.push(node.children);
  }
  return root;
}

/** Blanks, or nothing but the definitions of links, leave nothing to draw. */
export const isMarkdownFormat = (text: string) => parser.parse(text, {}).length > 0;

const LINKS = /\[([^\]]+)\]\([^\s)]+\)/g;

/** A text as it is said: of its links, what they are called. */
export const getPlainText = (text: string) => text.replace(LINKS, '$1');
