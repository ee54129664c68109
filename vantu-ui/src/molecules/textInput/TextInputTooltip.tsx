import { createContext, useContext, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { useImperativeAccessibilityAnnouncement } from '../../accessibility/AnnouncementContext';
import { Box } from '../../atoms/Box';
import { InlineLink } from '../../atoms/InlineLink';
import { Text } from '../../atoms/Text';
import type { ProductName } from '../../theme/productNames';
import type { SpacingKey } from '../../theme/spacing';
import { showError } from './showError';
import type { TooltipProps } from './textInputProps';

export interface TextInputTooltipProps extends TooltipProps {
  /** What is typed in the field; nothing where an error comes only once all is typed. */
  value?: string;
  /** The field has the focus. */
  isActive?: boolean;
  /** The last press of Enter, and what was typed by then. */
  entered?: { value: string };
  /** Said of an error that has no text and only marks the field. */
  wordlessError?: string;
  product?: ProductName;
  /** Where its text starts: by default under the text in the frame. */
  paddingHorizontal?: SpacingKey;
  nativeID?: string;
  testID?: string;
}

const LINE_HEIGHT = 20;

/** False around fields that are only looked over: they stand close together until one has something to say. */
export const TooltipRoomContext = createContext(true);

/** Letters typed by then, or the name of the next field, would cut off what is said, and may mend what it is about. */
const TYPING_PAUSE_MS = 1000;
/** A focus that comes back from a loader would cut it off, too. */
const RETURN_MS = 400;

/** An error is also brought into view then. Gives the reference for its line. */
function useSayOnce(props: TextInputTooltipProps) {
  const announce = useImperativeAccessibilityAnnouncement();
  const line = useRef<HostInstance>(null);
  const { value, isActive, entered, isError, tooltip, wordlessError } = props;
  const error = isError ? tooltip?.trim() || wordlessError : undefined;
  const isTypedOut = value === undefined || value === entered?.value;
  const said = useRef<Pick<TextInputTooltipProps, 'entered'> & { error?: string }>({});
  const pauseEnd = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: who comes or goes begins the pause anew
  useEffect(() => {
    pauseEnd.current = isTypedOut ? 0 : Date.now() + TYPING_PAUSE_MS;
  }, [value, isActive, isTypedOut]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: and so does each letter
  useEffect(() => {
    const leastWait = error ? RETURN_MS : 0;
    const timer = setTimeout(
      () => {
        // Who presses Enter in vain hears why once more.
        const isNews = error !== said.current.error || entered !== said.current.entered;
        if (error && isNews) {
          announce(error);
          showError(line.current);
        }
        said.current = { error, entered };
      },
      Math.max(leastWait, pauseEnd.current - Date.now()),
    );
    return () => clearTimeout(timer);
  }, [announce, error, entered, value, isActive]);
  return line;
}

/** The line under a field. Its room is kept, so that a message doesn't move what stands below. */
export function TextInputTooltip(props: TextInputTooltipProps) {
  const {
    tooltip,
    tooltipLink,
    isError = false,
    product,
    nativeID,
    testID,
    dangerouslyHideTooltip,
    paddingHorizontal,
    onTooltipLinkPress,
    tooltipLinkDisabled,
    tooltipLinkColor,
  } = props;
  const line = useSayOnce(props);
  const isNeeded = useContext(TooltipRoomContext) || Boolean(tooltip || tooltipLink);
  if (dangerouslyHideTooltip || !isNeeded) return null;
  return (
    <Box
      ref={line}
      minHeight={LINE_HEIGHT}
      marginTop="tiny"
      paddingHorizontal={paddingHorizontal ?? 's'}
    >
      {tooltip || tooltipLink ? (
        <Text
          variant="title-xs-regular"
          color={isError ? 'accentE' : 'contentTertiary'}
          nativeID={nativeID}
          testID={`${testID}-tooltip`}
        >
          {tooltip ? <Text color={isError ? 'accentE' : 'contentTertiary'}>{tooltip}</Text> : null}
          {tooltip && tooltipLink ? ' ' : null}
          {tooltipLink ? (
            <InlineLink
              onPress={onTooltipLinkPress}
              color={tooltipLinkDisabled ? 'contentDisabled' : tooltipLinkColor}
              disabled={tooltipLinkDisabled}
              product={product}
              underline={false}
              testID={`${testID}-tooltip`}
            >
              {tooltipLink}
            </InlineLink>
          ) : null}
        </Text>
      ) : null}
    </Box>
  );
}
