import { isValidElement, type ReactNode } from 'react';
import { Text, type TextProps } from '../../atoms/Text';

/** The words of a text element; nothing for a node of any other kind. */
export function extractTextElementString(node: ReactNode): string | undefined {
  if (!isValidElement<TextProps>(node) || node.type !== Text) return undefined;
  const { children } = node.props;
  return typeof children === 'string' ? children : undefined;
}
