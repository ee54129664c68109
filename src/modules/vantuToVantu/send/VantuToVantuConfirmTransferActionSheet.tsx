/*
 * Shows the sheet on which a payment is confirmed: a note field that scrolls, above a fixed footer
 * with an optional disclaimer and the send button. The note and its changes belong to the caller,
 * as does opening and closing through actionSheetRef. The sheet's height follows the keyboard, so
 * that the field and the button fit above it.
 */
import type { Ref } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { toCurrencyFormat } from '@/core/format/currency';
import { useKeyboardVisible } from '@/core/layout/useKeyboardVisible';
import { templateTs1 } from '@/core/strings/templateTs1';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import {
  VANTU_TO_VANTU_NOTE_MAX_LENGTH,
  type VantuToVantuTransferSource,
} from '@/domain/vantuToVantu/transferTypes';
import './strings';

interface Props {
  actionSheetRef: Ref<SheetHandle>;
  /**
   * Goes no further than the analytics of the send button.
   */
  source?: VantuToVantuTransferSource;
  /** Dollars. */
  transferAmount: number;
  /**
   * The field is controlled: typed text appears once onChangeNote has led the caller to pass it
   * back here.
   */
  note: string;
  onChangeNote: (note: string) => void;
  /**
   * Emptying the note is left to the caller; the sheet itself clears nothing.
   */
  onClearPress: () => void;
  onSendButtonPressed: () => void;
  disclaimer?: string;
  testID: string;
}

/**
 * Used as a snap point, where a plain number means pixels and a string such as '50%' a share of
 * the space available.
 */
const HEIGHT_ABOVE_KEYBOARD = 246;
/**
 * Extra room for the disclaimer. A longer text in the footer may need more than this.
 */
const DISCLAIMER_HEIGHT = 64;

/** The last look at a payment, with a note for its recipient. */
export function VantuToVantuConfirmTransferActionSheet(props: Props) {
  const { transferAmount, disclaimer, testID } = props;
  // With the keyboard up the height is 246, or 246 + 64 = 310 with a disclaimer; an empty
  // disclaimer counts as none. With the keyboard down it is half the space, whether there is a
  // disclaimer or not.
  const height = useKeyboardVisible()
    ? HEIGHT_ABOVE_KEYBOARD + (disclaimer ? DISCLAIMER_HEIGHT : 0)
    : '50%';
  // Kept out of the scrolling part, so that the button stays in reach while the note is edited.
  // The button's label repeats the amount about to be sent.
  const footer = (
    <Box gap="m">
      {disclaimer ? (
        <Text variant="body-s-regular" color="contentSecondary" textAlign="center">
          {disclaimer}
        </Text>
      ) : null}
      <CarefulButton
        color="productCash"
        hapticFeedback
        onPress={props.onSendButtonPressed}
        analytics={['VantuToVantuSendButton', { recipientSelectionMethod: props.source }]}
        testID={`${testID}-send-button`}
      >
        {templateTs1('transferOptionalNoteButton', {
          transferAmount: toCurrencyFormat(transferAmount, hasCents(transferAmount)),
        })}
      </CarefulButton>
    </Box>
  );
  // The single snap point gives the sheet one resting height at a time. Taps are handled while the
  // keyboard is up, so a press on a control in the scroll area needn't close it first.
  return (
    <ActionSheet
      actionSheetRef={props.actionSheetRef}
      analytics={['VantuToVantuConfirmTransferActionSheet']}
      snapPoints={[height]}
      headerText={templateTs1('vantuToVantuExternalConfirmActionSheetTitle')}
      testID={testID}
    >
      <ActionSheetScrollLayout
        footer={footer}
        keyboardShouldPersistTaps="handled"
        testID={`${testID}-layout`}
      >
        <Spacer vertical="xs" />
        <TextInput
          label={templateTs1('vantuToVantuInternalOptionalNoteInputPlaceHolder')}
          value={props.note}
          onChangeText={props.onChangeNote}
          onClearPress={props.onClearPress}
          maxLength={VANTU_TO_VANTU_NOTE_MAX_LENGTH}
          rightNode="CharacterCounter"
          product="Cash"
          testID={`${testID}-note`}
        />
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}
