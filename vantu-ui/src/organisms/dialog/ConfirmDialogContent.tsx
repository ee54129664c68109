import type { ReactNode } from 'react';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import type { TextVariant } from '../../theme/typography';
import { DialogTitle } from './DialogTitle';

export interface ConfirmDialogContentProps {
  title?: string;
  titleVariant?: TextVariant;
  body?: ReactNode;
  /** The buttons, the main one first. */
  buttons?: ReactNode;
  showGapBetweenButtons?: boolean;
  testID?: string;
}

export function ConfirmDialogContent(props: ConfirmDialogContentProps) {
  const { title, titleVariant = 'title-m-medium', body, buttons, testID } = props;
  const { showGapBetweenButtons = true } = props;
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
