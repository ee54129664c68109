/*
 * Stacks a page, a bottom sheet and a dialog, with text inputs on several of the layers. The sheet
 * and the page are opened independently, so the page can come up from the base, above an open
 * sheet, or in place of one. CodePage is mounted only while the page is visible, so its code and
 * its dialog start afresh at each opening.
 */
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { Alert } from '@/core/dialogs/Alert';
import { OTPInput } from '@/core/forms/otp/OTPInput';
import { useModal } from '@/core/hooks/useModal';
import { StepUpFrame } from '@/core/layout/StepUpFrame';

/** Layers that lie over one another: what is typed goes to the topmost, and then to who is next. */
export function GalleryLayers() {
  const sheet = useSheet();
  const page = useModal();
  // Shared by the base input and the one in the sheet, so typing in either changes both.
  const [note, setNote] = useState('');
  return (
    <Box gap="s">
      <TextInput label="Note" value={note} onChangeText={setNote} />
      <Button onPress={sheet.openSheet}>Open the sheet</Button>
      <Button variant="secondary" onPress={page.open}>
        Open the page
      </Button>
      <ActionSheet
        actionSheetRef={sheet.actionSheetRef}
        analytics={['GallerySheet']}
        headerText="Sheet"
        enableDynamicSizing
        testID="layers-sheet"
      >
        <Box padding="gutter" gap="s">
          <TextInput label="Amount" value={note} onChangeText={setNote} />
          <Button onPress={page.open}>Open the page above</Button>
          <Button
            variant="secondary"
            onPress={() => {
              // Unlike the button above, which leaves the sheet open underneath, this one asks the
              // sheet to close before the page opens.
              sheet.closeSheet();
              page.open();
            }}
          >
            Go on to the page
          </Button>
        </Box>
      </ActionSheet>
      {page.isVisible ? <CodePage onClose={page.close} /> : null}
    </Box>
  );
}

/** Refuses every code with a dialog, and empties the boxes meanwhile. */
function CodePage({ onClose }: { onClose: () => void }) {
  const refusal = useModal();
  const [code, setCode] = useState('');
  const type = (text: string) => {
    setCode(text);
    // Waits for a full code: "123" stays in the boxes, "1234" goes on to be refused.
    if (text.length < 4) return;
    // Overrides the value set above, so the boxes are empty while the dialog is up. The error
    // state lasts until the dialog is closed, since both read refusal.isVisible.
    setCode('');
    refusal.open();
  };
  return (
    <StepUpFrame title="Page" onClose={onClose} testID="layers-page">
      <Box padding="gutter">
        <OTPInput
          passcodeLength={4}
          value={code}
          onChangeText={type}
          isError={refusal.isVisible}
          testID="layers-code"
        />
      </Box>
      <Alert
        isVisible={refusal.isVisible}
        headerText="That code isn’t right"
        buttonText="OK"
        onPress={refusal.close}
      />
    </StepUpFrame>
  );
}
