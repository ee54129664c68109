import { useBlink } from '../../hooks/useBlink';
import type { ColorKey } from '../../theme/colors';
import { InputCursor } from './InputCursor';

export const BlinkingCursor = ({ color }: { color: ColorKey }) => (
  <InputCursor isVisible={useBlink()} cursorColor={color} marginTop="none" />
);
