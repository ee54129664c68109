/*
 * Connects the state and handlers of a tour to what is seen: the modal with the current step's
 * card, and the exit question that can take the card's place. Nothing is kept here; the tour
 * object says what is visible, and each press goes back to one of its handlers, which have to
 * change that state. The card and the dialog only lay out what they are given.
 */
import { ScrollView } from 'react-native';
import { useAccessibilityFocus } from '../../accessibility/useAccessibilityFocus';
import { Box } from '../../atoms/Box';
import { InlineLink } from '../../atoms/InlineLink';
import { Text } from '../../atoms/Text';
import { Button } from '../../molecules/button/Button';
import { IconButton } from '../../molecules/button/IconButton';
import { getKitString } from '../../text/getKitString';
import { ModallessConfirmDialog } from '../dialog/ConfirmDialog';
import { PopoverModal } from './PopoverModal';
import type { PopoverContent } from './popoverTypes';
import type { PopoverTour } from './usePopoverTour';

/** What a tour shows over the page: the popover, and the question whether to go on. */
export function PopoverOverlay({ tour }: { tour: PopoverTour }) {
  const { popoverState } = tour;
  // The index is compared with null because the first step is 0, which a plain truth check would
  // leave out. As the card's key it makes each step a new card, so that nothing, such as the
  // scroll position, carries over from the step before. The tour's handlers come after the spread
  // content and so replace an onPressLink in it. With a topInset of 0 the measured places are used
  // unchanged.
  return (
    <PopoverModal
      visible={popoverState.isModalVisible}
      popoverInfo={popoverState.activePopoverInfo}
      popoverCalculations={popoverState.activePopoverCalculations}
      popoverScaleSize={tour.popoverScaleSize}
      onPressClose={tour.onPressClose}
      onHighlightedContentPress={tour.handleOnChildPress}
      confirmExitDialogVisible={popoverState.isExitDialogVisible}
      confirmExitDialog={
        <PopoverDialog
          subheader={getKitString('popoverDialogBody')}
          onCloseButton={tour.onResume}
          onPrimaryPress={tour.onRemindLater}
          onSecondaryPress={tour.onDismiss}
          testID="popover-exit"
        />
      }
      skipExitingAnimation={popoverState.modalSkipExitingAnimation}
      topInset={0}
    >
      {popoverState.activePopoverIndex === null ? null : (
        <PopoverCard
          key={popoverState.activePopoverIndex}
          {...popoverState.activePopoverContent}
          onPressLink={tour.onPressLink}
          onPressNext={tour.onPressNext}
          onPressClose={tour.onPressClose}
          isLast={tour.isLast}
          testID="popover-card"
        />
      )}
    </PopoverModal>
  );
}

/**
 * Takes the content of a step without its handler for presses on the element, which the modal gets
 * from the tour instead.
 */
interface PopoverCardProps extends Omit<PopoverContent, 'onChildPress'> {
  onPressNext: () => void;
  onPressClose: () => void;
  /**
   * Picks "done" or "next" as the label; what happens after the last step is up to onPressNext.
   */
  isLast: boolean;
  testID: string;
}

function PopoverCard(props: PopoverCardProps) {
  const {
    header,
    headerAccessibilityLabelPrologue: prologue,
    contentAlignment,
    testID,
    onPressClose,
    onPressLink,
    onPressNext,
    isLast,
  } = props;
  // Belongs to this one card, so the key set above gives the header of every step its own.
  const headerRef = useAccessibilityFocus({ delayMs: 1 });
  // Alignment is to the top unless it is 'center', which matters once a long header wraps beside
  // the close button. An absent prologue leaves the label undefined, so the header's own text is
  // what is read. The link's Text is kept even when empty, as it holds the next button at the far
  // end of the row.
  return (
    <ScrollView>
      <Box padding="m" gap="s">
        <Box
          flexDirection="row"
          alignItems={contentAlignment === 'center' ? 'center' : 'flex-start'}
          gap="s"
        >
          <Box flex={1}>
            <Text
              ref={headerRef}
              variant="title-s-medium"
              accessibilityRole="header"
              accessibilityLabel={prologue ? `${prologue} ${header}` : undefined}
              testID={`${testID}-header`}
            >
              {header}
            </Text>
          </Box>
          <IconButton
            icon="GenericClose"
            iconColor="contentTertiary"
            iconSize="l"
            hitSlop={10}
            accessibilityLabel={getKitString('close')}
            onPress={onPressClose}
            testID={`${testID}-close-button`}
          />
        </Box>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between">
          <Text variant="title-xs-medium">
            {onPressLink ? (
              <InlineLink onPress={onPressLink} testID={testID}>
                {getKitString('popoverLink')}
              </InlineLink>
            ) : null}
          </Text>
          <Button size="small" onPress={onPressNext} testID={`${testID}-next-button`}>
            {getKitString(isLast ? 'popoverDone' : 'popoverNext')}
          </Button>
        </Box>
      </Box>
    </ScrollView>
  );
}

interface PopoverDialogProps {
  header?: string;
  subheader?: string;
  primaryButtonText?: string;
  /** An empty text leaves the button out. */
  secondaryButtonText?: string;
  /** Goes on with the tour. */
  onCloseButton: () => void;
  /** Puts the tour off. */
  onPrimaryPress: () => void;
  /** Declines the rest of the tour. */
  onSecondaryPress: () => void;
  /**
   * Both switches reach only their own button; closing the dialog, which resumes the tour, is
   * possible whatever they say.
   */
  primaryButtonDisabled?: boolean;
  secondaryButtonDisabled?: boolean;
  testID: string;
}

/** Asks whoever presses beside a popover what is to become of the tour. */
function PopoverDialog(props: PopoverDialogProps) {
  // Only undefined brings in a default: an empty subheader is passed on as it is, and an empty
  // secondaryButtonText drops the button.
  const {
    header = getKitString('popoverDialogContinueLater'),
    subheader = '',
    primaryButtonText = getKitString('popoverDialogContinueButton'),
    secondaryButtonText = getKitString('popoverDialogDoneButton'),
    testID,
    onCloseButton,
    primaryButtonDisabled,
    onPrimaryPress,
    secondaryButtonDisabled,
    onSecondaryPress,
  } = props;
  // Closing means resuming here, not leaving, as its analytics name says too. Someone who wants
  // out has to press one of the two buttons.
  return (
    <ModallessConfirmDialog
      title={header}
      body={subheader}
      icon="GenericWarningCircle"
      onCloseButton={onCloseButton}
      closeButtonAnalytics={['PopOverTourResumeNow']}
      testID={`${testID}-modal`}
      buttons={
        <>
          <Button
            variant="primary"
            analytics={['PopOverTourCompleteLater']}
            disabled={primaryButtonDisabled}
            onPress={onPrimaryPress}
            testID={`${testID}-modal-primary-button`}
          >
            {primaryButtonText}
          </Button>
          {secondaryButtonText ? (
            <Button
              variant="secondary"
              analytics={['PopOverTourNoImDone']}
              disabled={secondaryButtonDisabled}
              onPress={onSecondaryPress}
              testID={`${testID}-modal-secondary-button`}
            >
              {secondaryButtonText}
            </Button>
          ) : null}
        </>
      }
    />
  );
}
