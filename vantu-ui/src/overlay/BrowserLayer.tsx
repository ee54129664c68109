import {
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type HostInstance, Modal, type ModalProps } from 'react-native';
import { PageHeadings } from '../accessibility/headingLevel';
import { Box } from '../atoms/Box';
import { closeLayer, type Layer, openLayer, removeLayer } from './layerFocus';
import { OWN_PRESSES } from './ownPresses';
import { useBackPress } from './useBackPress';
import type { LayerState } from './useLayerState';

interface BrowserLayerProps extends Omit<ModalProps, 'onRequestClose'> {
  state: LayerState;
  onRequestClose?: () => void;
}

/**
 * What dialogs and sheets lie on in a browser. The topmost has the focus and gives it back; Escape and the
 * browser's Back ask it to close. Whoever is led to another screen finds it again when they come back.
 */
export const BrowserLayer = (props: BrowserLayerProps) => {
  const { state, onRequestClose, children, ...modal } = props;
  return (
    <Modal transparent {...modal}>
      <TopLayer state={state} onRequestClose={onRequestClose}>
        <PageHeadings hasTitle={false}>{children}</PageHeadings>
      </TopLayer>
    </Modal>
  );
};

interface TopLayerProps extends Pick<BrowserLayerProps, 'state' | 'onRequestClose'> {
  children: ReactNode;
}

function TopLayer({ state, onRequestClose, children }: TopLayerProps) {
  const isOpen = state === 'open';
  const box = useRef<HostInstance>(null);
  const layer = useRef<Layer>(undefined);
  const [opener] = useState(() => document.activeElement);
  const requestClose = useEffectEvent(() => onRequestClose?.());
  useBackPress(isOpen, onRequestClose);

  const modal = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    modal.current = (box.current as unknown as HTMLElement).closest('[aria-modal]');
    return modal.current ? matchModalToRole(modal.current) : undefined;
  }, []);

  // What is on its way out takes no press that is meant for the page below, and only what is seen can take the focus.
  useLayoutEffect(() => {
    const place = modal.current?.closest<HTMLElement>('body > *');
    place?.style.setProperty('pointer-events', isOpen ? null : 'none');
    // It keeps its size, without which nothing in it would ever arrive where it moves.
    place?.style.setProperty('visibility', state === 'aside' ? 'hidden' : null);
  }, [isOpen, state]);

  // Ahead of the other effects: a layer that closes in the same moment finds this one above it.
  useLayoutEffect(() => {
    if (!isOpen) return;
    // Opened anew while it was still fading out.
    if (layer.current) removeLayer(layer.current);
    if (modal.current) layer.current = openLayer(modal.current, opener, () => requestClose());
  }, [isOpen, opener]);
  useEffect(() => {
    const opened = layer.current;
    return isOpen && opened ? () => closeLayer(opened) : undefined;
  }, [isOpen]);
  useEffect(
    () => () => {
      if (layer.current) removeLayer(layer.current);
    },
    [],
  );

  return (
    <Box ref={box} flex={1} {...OWN_PRESSES}>
      {children}
    </Box>
  );
}

/**
 * A layer that another one covers loses its role of a dialog, but would still call itself modal, which
 * means nothing without that role.
 */
function matchModalToRole(modal: HTMLElement) {
  const place = modal.closest('body > *');
  // Presses are heard there, by which readers would call all that is in it clickable.
  place?.setAttribute('role', 'none');
  // What sends the focus around at the modal's ends has no name to be heard.
  for (const end of place?.querySelectorAll(':scope > * > [tabindex]') ?? []) {
    end.ariaHidden = 'true';
  }
  const observer = new MutationObserver(() => {
    if (modal.role) modal.ariaModal = 'true';
    else modal.removeAttribute('aria-modal');
  });
  observer.observe(modal, { attributeFilter: ['role'] });
  return () => observer.disconnect();
}
