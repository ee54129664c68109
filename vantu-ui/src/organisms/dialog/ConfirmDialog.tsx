import type { ReactNode } from 'react';
import { useDialogText } from '../../accessibility/useDialogText';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import type { TextVariant } from '../../theme/typography';
import { Dialog, DialogCard, type DialogCardProps, type DialogProps, DialogTitle } from './Dialog';

interface ConfirmDialogContentProps {
  title?: string;
  titleVariant?: TextVariant;
  body?: ReactNode;
  /** The buttons, the main one first. */
  buttons?: ReactNode;
  showGapBetweenButtons?: boolean;
  testID?: string;
}

export type ConfirmDialogProps = Omit<DialogProps, 'children' | 'accessibilityLabel'> &
  ConfirmDialogContentProps;

/** A dialog that asks something: title, body and buttons. */
export function ConfirmDialog(props: ConfirmDialogProps) {
  const { title, titleVariant, body, buttons, showGapBetweenButtons, ...dialog } = props;
  return (
    <Dialog {...dialog} accessibilityLabel={title}>
      <ConfirmDialogContent
        title={title}
        titleVariant={titleVariant}
        body={body}
        buttons={buttons}
        showGapBetweenButtons={showGapBetweenButtons}
        testID={dialog.testID}
      />
    </Dialog>
  );
}

type ModallessConfirmDialogProps = Omit<DialogCardProps, 'children'> & ConfirmDialogContentProps;

/** The card of a `ConfirmDialog` drawn in place, for overlays that bring a layer of their own. */
export function ModallessConfirmDialog(props: ModallessConfirmDialogProps) {
  const { title, titleVariant, body, buttons, showGapBetweenButtons, ...card } = props;
  return (
    <DialogCard {...card}>
      <ConfirmDialogContent
        title={title}
        titleVariant={titleVariant}
        body={body}
        buttons={buttons}
        showGapBetweenButtons={showGapBetweenButtons}
        testID={card.testID}
      />
    </DialogCard>
  );
}

function ConfirmDialogContent(props: ConfirmDialogContentProps) {
  const {
    title,
    titleVariant = 'title-m-medium',
    body,
    buttons,
    testID,
    showGapBetweenButtons = true,
  } = props;
  const text = useDialogText();
  return (
    <>
      {title ? (
        // A new question in the same dialog takes the focus as a new dialog would.
        <DialogTitle key={title} variant={titleVariant} testID={`${testID}-title`}>
          {title}
        </DialogTitle>
      ) : null}
      {body ? (
        <Text
          {...text}
          variant="body-s-regular"
          color="contentSecondary"
          textAlign="center"
          marginTop="xs"
          testID={`${testID}-body`}
        >
          {body}
        </Text>
      ) : null}
      <Box marginTop="xl" gap={showGapBetweenButtons ? 's' : 'none'}>
        {buttons}
      </Box>
    </>
  );
}
