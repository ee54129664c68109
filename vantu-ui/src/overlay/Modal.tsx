import { FullScreenAnimatedBox, type FullScreenAnimatedBoxProps } from './FullScreenAnimatedBox';
import { ModalLayers, type ModalLayersProps } from './ModalLayers';
import { useKeyboardDismiss } from './useKeyboardDismiss';

export type ModalProps = FullScreenAnimatedBoxProps &
  ModalLayersProps & {
    /** Leaves an open keyboard as it is. */
    persistKeyboard?: boolean;
  };

/** Content over the whole app that keeps touches from what lies below. */
export function Modal(props: ModalProps) {
  const { persistKeyboard = false, variant, centerContent, children, ...layer } = props;
  useKeyboardDismiss({ hide: layer.visible && !persistKeyboard });
  return (
    <FullScreenAnimatedBox {...layer}>
      <ModalLayers variant={variant} centerContent={centerContent} testID={layer.testID}>
        {children}
      </ModalLayers>
    </FullScreenAnimatedBox>
  );
}
