import type { ReactNode } from 'react';
import { SectionHeadings } from 'vantu-ui/accessibility/headingLevel';
import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text, type TextProps } from 'vantu-ui/atoms/Text';
import type { SpacingKey } from 'vantu-ui/theme/spacing';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type LegalKey, legalText, type TitleKey } from './legalText';

/* What the whole document is set in. */

/** Small print. */
export const LegalText = (props: TextProps) => (
  <Text variant="title-xs-regular" color="contentSecondary" {...props} />
);

interface SectionProps {
  title: LegalKey;
  titleVariant?: TextProps['variant'];
  spacer: SpacingKey;
  children: ReactNode;
}

/** A chapter of the document. */
export const LegalSection = ({
  title,
  titleVariant = 'title-l-bold',
  spacer,
  children,
}: SectionProps) => (
  <Box>
    <CenteredHeading title={title} variant={titleVariant} />
    <Spacer vertical={spacer} />
    <Box gap="l">
      <SectionHeadings>{children}</SectionHeadings>
    </Box>
  </Box>
);

export const CenteredHeading = ({ title, ...text }: { title: LegalKey } & TextProps) => (
  <Text variant="title-l-bold" textAlign="center" accessibilityRole="header" {...text}>
    {legalText(title)}
  </Text>
);

interface GroupProps {
  title: LegalKey;
  titleVariant?: TextProps['variant'];
  gap?: SpacingKey;
  children: ReactNode;
  testID?: string;
}

/** What belongs under one heading within a chapter. */
export function LegalGroup(props: GroupProps) {
  const { title, titleVariant = 'title-s-bold', gap = 's', children, testID } = props;
  return (
    <Box gap={gap} testID={testID}>
      <Text variant={titleVariant} accessibilityRole="header">
        {legalText(title)}
      </Text>
      <SectionHeadings>{children}</SectionHeadings>
    </Box>
  );
}

type TitledParagraphProps =
  | { title: TitleKey; text?: never; children?: never }
  /** With a text of another name, or more than one. */
  | { title: LegalKey; text: LegalKey; children?: ReactNode };

/** A paragraph that begins with its title. */
export const TitledParagraph = ({ title, text, children }: TitledParagraphProps) => (
  <LegalText>
    <Bold>{legalText(title)}</Bold>
    {templateTs1('space')}
    {legalText(text ?? `${title}Description`)}
    {children}
  </LegalText>
);

/** Within small print. */
export const Bold = ({ children }: { children: ReactNode }) => (
  <LegalText variant="title-xs-bold">{children}</LegalText>
);

interface ListProps {
  items: readonly string[];
  isNumbered?: boolean;
}

export const LegalList = ({ items, isNumbered = false }: ListProps) => (
  <Box role="list" gap="xs">
    {items.map((item, index) => (
      <Box key={item} role="listitem" flexDirection="row" gap={isNumbered ? 's' : 'xs'}>
        <LegalText minWidth={isNumbered ? 16 : undefined}>
          {isNumbered ? `${index + 1}.` : '•'}
        </LegalText>
        <LegalText flex={1}>{item}</LegalText>
      </Box>
    ))}
  </Box>
);

/** A list that begins with its title. */
export const TitledList = ({ title, ...list }: ListProps & { title: LegalKey }) => (
  <Box gap="xs">
    <LegalText>
      <Bold>{legalText(title)}</Bold>
    </LegalText>
    <LegalList {...list} />
  </Box>
);
