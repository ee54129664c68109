/*
 * Renders a sheet with an introduction and a bulleted list of what counts as income. It keeps no
 * state of its own: whoever renders it holds the ref and opens the sheet through it. The rows are
 * made by looking up each key of SOURCES in the strings, so the order of the keys is the order on
 * screen.
 */
import type { Ref } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

interface Props {
  actionSheetRef: Ref<SheetHandle>;
  testID: string;
}

/**
 * Each entry also serves as the React key of its row, so it may stand here only once. The const
 * assertion keeps the literal names instead of widening them to plain strings.
 */
const SOURCES = [
  'personalInfoIncomeList1',
  'personalInfoIncomeList2',
  'personalInfoIncomeList3',
  'personalInfoIncomeList4',
  'personalInfoIncomeList5',
] as const;

const LOOK = { variant: 'body-s-regular', color: 'contentSecondary' } as const;

/** What an applicant may count as income. */
export const AnnualIncomeSheet = ({ actionSheetRef, testID }: Props) => (
  <ActionSheet
    actionSheetRef={actionSheetRef}
    snapPoints={['65%']}
    backgroundColor="backgroundPrimary"
    headerText={templateTs1('personalInfoIncomeTitle')}
    analytics={['AnnualIncomeSheet']}
    testID={`${testID}-annual-income-sheet`}
  >
    <ActionSheetScrollLayout testID={`${testID}-annual-income-sheet-scroll-layout`}>
      <Box gap="m" paddingBottom="l">
        <Text {...LOOK}>{templateTs1('personalInfoIncomeSubtitle')}</Text>
        {SOURCES.map((source) => (
          <Box key={source} flexDirection="row" gap="xs">
            <Text {...LOOK} aria-hidden>
              {templateTs1('bullet')}
            </Text>
            <Text {...LOOK} flex={1}>
              {templateTs1(source)}
            </Text>
          </Box>
        ))}
      </Box>
    </ActionSheetScrollLayout>
  </ActionSheet>
);
