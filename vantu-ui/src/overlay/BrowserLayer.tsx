import { HeaderHeightContext } from '@react-navigation/elements';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { type HostInstance, StyleSheet, type ViewStyle } from 'react-native';
import { PageHeadings } from '../accessibility/headingLevel';
import { Box } from '../atoms/Box';
import { closeLayer, openLayer } from './layerFocus';
import type { LayerProps } from './layerProps';
import { OWN_PRESSES } from './ownPresses';
import { useBackPress } from './useBackPress';
import { usePlaceAbovePage } from './usePlaceAbovePage';

/**
 * What dialogs and sheets lie on in a browser. The topmost has the focus and gives it back; Escape and the
 * browser's Back ask it to close. Whoever is led to another screen finds it again when they come back.
 */
export function BrowserLayer(props: LayerProps) {
  const { state, onRequestClose, accessibilityLabel, testID, children } = props;
  const isOpen = state === 'open';
  const place = usePlaceAbovePage();
  const dialog = useRef<HostInstance>(null);
  const [opener] = useState(() => document.activeElement);
  const requestClose = useEffectEvent(() => onRequestClose?.());
  useBackPress(isOpen, onRequestClose);

  // Ahead of the other effects: a layer that closes in the same moment finds this one above it.
  useLayoutEffect(() => {
    const element = dialog.current as unknown as HTMLElement;
    if (isOpen) openLayer({ place, dialog: element, requestClose: () => requestClose() }, opener);
  }, [isOpen, place, opener]);
  useEffect(() => (isOpen ? () => closeLayer(place) : undefined), [isOpen, place]);

  return createPortal(
    <Box
      // What is on its way out takes no press that is meant for the page below.
      pointerEvents={isOpen ? 'auto' : 'none'}
      style={[styles.layer, state === 'aside' && styles.aside]}
    >
      <End />
      {/* Fixed itself, too: without that a reader said "dialog" before it had the name. */}
      <Box ref={dialog} style={styles.layer} aria-label={accessibilityLabel} testID={testID}>
        {/* This box has the focus when the dialog opens. Around it, what hears presses would make readers call it clickable. */}
        <Box flex={1}>
          <Box flex={1} {...OWN_PRESSES}>
            <PageHeadings hasTitle={false}>
              <HeaderHeightContext value={0}>{children}</HeaderHeightContext>
            </PageHeadings>
          </Box>
        </Box>
      </Box>
      <End />
    </Box>,
    place,
  );
}

/** Where Tab would leave the layer, and goes round instead. */
const End = () => <Box tabIndex={0} aria-hidden />;

const styles = StyleSheet.create({
  /** Loaders lie above. */
  layer: { position: 'fixed', top: 0, right: 0, bottom: 0, left: 0, zIndex: 9999 } as object,
  /** A layer that is aside keeps its size, without which nothing in it would ever arrive where it moves. */
  aside: { visibility: 'hidden' } as ViewStyle,
});
