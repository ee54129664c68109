import { useState } from 'react';
import { SectionHeadings } from 'vantu-ui/accessibility/headingLevel';
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { CardTitle } from 'vantu-ui/molecules/cards/CardTitle';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CollapsibleCard } from '../CollapsibleCard';
import './strings';

export type KeyFigure = { name: string; value: string };

interface InfoSectionProps {
  descriptionText: string;
  keyList?: KeyFigure[];
  /** Explains the figures. */
  infoPressHandler?: () => void;
  isLoading: boolean;
}

/** What an asset is, and the figures it is judged by. */
export function InfoSection(props: InfoSectionProps) {
  const { descriptionText, keyList = [], infoPressHandler, isLoading } = props;
  const [isOpen, setIsOpen] = useState(true);
  return (
    <Box marginTop="xl" marginHorizontal="gutter">
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        marginHorizontal="s"
        marginBottom="s"
      >
        <Text variant="title-l-bold" color="contentPrimary" accessibilityRole="header">
          {templateTs1('keyInfoTitle')}
        </Text>
        {infoPressHandler ? (
          <IconButton
            icon="GenericLocalInfo"
            iconColor="contentTertiary"
            accessibilityLabel={templateTs1('keyInfoExplain')}
            onPress={infoPressHandler}
            testID="securities-info-button"
          />
        ) : null}
      </Box>
      <CollapsibleCard
        header={templateTs1('keyInfoAboutHeader')}
        isExpanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        testID="key-info-section"
      >
        <Description text={descriptionText} isLoading={isLoading} />
        <Divider />
        {keyList.length > 0 ? (
          <Box paddingBottom="s">
            <SectionHeadings>
              <CardTitle
                title={templateTs1('keyInfoStatsHeader')}
                skeleton={isLoading}
                testID="key-info-details-stats"
              />
            </SectionHeadings>
            {keyList.map((figure) => (
              <DetailItem key={figure.name} {...figure} isLoading={isLoading} />
            ))}
          </Box>
        ) : null}
      </CollapsibleCard>
    </Box>
  );
}

const Description = ({ text, isLoading }: { text: string; isLoading: boolean }) =>
  isLoading ? (
    <Box gap="xs" marginBottom="m">
      <Skeleton height={16} borderRadius={4} />
      <Skeleton height={16} borderRadius={4} />
      <Skeleton height={16} borderRadius={4} />
    </Box>
  ) : (
    <Text variant="title-s-regular" color="contentSecondary" marginBottom="m">
      {text}
    </Text>
  );

const DetailItem = ({ name, value, isLoading }: KeyFigure & { isLoading: boolean }) =>
  isLoading ? (
    <Skeleton height={20} borderRadius={4} marginVertical="xs" />
  ) : (
    <Box flexDirection="row" justifyContent="space-between" gap="s" paddingVertical="xs">
      <Text flex={1} variant="title-s-medium" color="contentSecondary">
        {name}
      </Text>
      <Text variant="title-s-bold" color="contentPrimary">
        {value}
      </Text>
    </Box>
  );
