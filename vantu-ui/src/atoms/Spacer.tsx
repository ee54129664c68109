import type { SpacingKey } from '../theme/spacing';
import { VANTU_THEME_CONFIG } from '../theme/vantuThemeConfig';
import { Box } from './Box';

interface SpacerProps {
  vertical?: SpacingKey;
  horizontal?: SpacingKey;
}

const length = (key?: SpacingKey) => (key ? VANTU_THEME_CONFIG.spacing[key] : 0);

export const Spacer = ({ vertical, horizontal }: SpacerProps) => (
  <Box height={length(vertical)} width={length(horizontal)} />
);
