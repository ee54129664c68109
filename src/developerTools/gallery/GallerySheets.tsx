/*
 * Lists rows that each open a bottom sheet in a different configuration. The first row is a
 * working choice of account, whose sheet height is computed from the number and height of its
 * rows. The others come from a table of sheet props, and each gets its own sheet and a count of
 * dismissals. Every sheet is opened and closed through the ref that useSheet returns, so that ref
 * must reach the ActionSheet next to it.
 */
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { ActionSheet, type ActionSheetProps } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { useActionSheetListDynamicSnapPoint } from 'vantu-ui/organisms/actionSheet/useActionSheetListDynamicSnapPoint';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';

/**
 * Used both to draw a row and to compute the account sheet's height. With separate numbers, the
 * sheet could end up cutting off rows or leaving a gap.
 */
const ROW_HEIGHT = 56;

/**
 * Without onPress, as in the footer of "Two heights", the row is only text of the same height.
 */
const Row = ({ text, onPress }: { text: string; onPress?: () => void }) => (
  <PressableContainer height={ROW_HEIGHT} justifyContent="center" onPress={onPress}>
    <Text variant="title-s-medium">{text}</Text>
  </PressableContainer>
);

const paragraph = (
  <Box padding="gutter">
    <Text variant="body-m-regular" color="contentSecondary">
      Money you move before 5 p.m. arrives on the same day. On weekends and holidays it arrives on
      the next business day.
    </Text>
  </Box>
);

/**
 * Elements made once and used by two samples. At 30 rows of 56 they are 1680 high, more than a
 * phone window, which is what the sample named for that needs.
 */
const rows = Array.from({ length: 30 }, (_, index) => `Row ${index + 1}`).map((row) => (
  <Row key={row} text={row} onPress={() => {}} />
));

/**
 * Leaves out the two props that SheetSample supplies itself, so an entry in the table cannot set
 * them.
 */
type Sample = Omit<ActionSheetProps, 'actionSheetRef' | 'analytics'>;

/**
 * The key is at once the row's text, the React key and the default sheet header. Heights come from
 * either the content or snap points, which may be percentages or plain numbers. Dismissal can be
 * switched off or limited to named ways, as in the last entry.
 */
const SAMPLES: Record<string, Sample> = {
  'As high as its content': { enableDynamicSizing: true, children: paragraph },
  'Higher than the window': { enableDynamicSizing: true, children: rows },
  'Two heights': {
    snapPoints: ['50%', '90%'],
    children: (
      <ActionSheetScrollLayout headerHeight={0} footer={<Row text="Footer" />} testID="two-heights">
        {rows}
      </ActionSheetScrollLayout>
    ),
  },
  'Left action, product name': {
    snapPoints: [361],
    headerProductText: 'Cash',
    headerSubText: 'Step 1 of 2',
    headerLeftAction: { onLeftActionPress: () => {}, leftActionIcon: 'GenericChevronLeft' },
    children: paragraph,
  },
  'Not dismissible': { isDismissible: false, snapPoints: ['50%'], children: paragraph },
  'No header, backdrop only': {
    isDismissible: ['Backdrop'],
    hasHeader: false,
    hideHandle: true,
    enableDynamicSizing: true,
    children: paragraph,
  },
};

export const GallerySheets = () => (
  <>
    <AccountChoice />
    {Object.entries(SAMPLES).map(([label, sample]) => (
      <SheetSample key={label} label={label} sample={sample} />
    ))}
  </>
);

const ACCOUNTS = ['Spending', 'Savings', 'Round-ups', 'Holiday fund'];

function AccountChoice() {
  const [account, setAccount] = useState<string>();
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  // Derived from the list, so a fifth account would raise the row total from 4 × 56 = 224 to 280
  // without another edit here.
  const snapPoints = useActionSheetListDynamicSnapPoint({
    itemCount: ACCOUNTS.length,
    itemHeight: ROW_HEIGHT,
  });
  // Stores the name before closing, so the row behind the sheet shows the new account as it is
  // uncovered.
  const choose = (name: string) => {
    setAccount(name);
    closeSheet();
  };
  // Until a name is chosen, account is undefined and the row asks for one. Dismissing the sheet
  // leaves the earlier choice in place.
  return (
    <>
      <Row text={`Pay from: ${account ?? 'choose an account'}`} onPress={openSheet} />
      <ActionSheet
        actionSheetRef={actionSheetRef}
        analytics={['AccountSheet']}
        headerText="Pay from"
        snapPoints={snapPoints}
        testID="account"
      >
        <Box paddingHorizontal="gutter">
          {ACCOUNTS.map((name) => (
            <Row key={name} text={name} onPress={() => choose(name)} />
          ))}
        </Box>
      </ActionSheet>
    </>
  );
}

/**
 * Has its own ref and counter per sample, so opening or dismissing one sheet leaves the others
 * alone.
 */
function SheetSample({ label, sample }: { label: string; sample: Sample }) {
  const { actionSheetRef, openSheet } = useSheet();
  const [dismissals, setDismissals] = useState(0);
  // The sample is spread last, so its props win over the defaults above it. An entry that set
  // onDismiss would replace the counter, and the number in the row would stop rising.
  return (
    <>
      <Row text={`${label} (dismissed: ${dismissals})`} onPress={openSheet} />
      <ActionSheet
        actionSheetRef={actionSheetRef}
        analytics={['GallerySheet']}
        headerText={label}
        onDismiss={() => setDismissals((count) => count + 1)}
        testID="gallery"
        {...sample}
      />
    </>
  );
}
