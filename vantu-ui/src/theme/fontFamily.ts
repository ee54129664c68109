import { fontStack } from '../utils/fontStack';

export const FONT_FAMILY = {
  CORVEL_BOLD: fontStack('Corvel-Bold'),
  CORVEL_REGULAR: fontStack('Corvel-Regular'),
  CORVEL_THIN: fontStack('Corvel-Thin'),
  INTER_BOLD: fontStack('Inter-Bold'),
  INTER_BOLD_ITALIC: fontStack('Inter-BoldItalic'),
  INTER_ITALIC: fontStack('Inter-Italic'),
  INTER_MEDIUM: fontStack('Inter-Medium'),
  INTER_MEDIUM_ITALIC: fontStack('Inter-MediumItalic'),
  INTER_REGULAR: fontStack('Inter-Regular'),
};
