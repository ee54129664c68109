import interItalic from '@fontsource-variable/inter/files/inter-latin-wght-italic.woff2';
import inter from '@fontsource-variable/inter/files/inter-latin-wght-normal.woff2';
import corvel from '@fontsource-variable/plus-jakarta-sans/files/plus-jakarta-sans-latin-wght-normal.woff2';

const FACES = [
  ['Corvel-Bold', corvel, 700],
  ['Corvel-Regular', corvel, 400],
  ['Corvel-Thin', corvel, 300],
  ['Inter-Bold', inter, 700],
  ['Inter-BoldItalic', interItalic, 700],
  ['Inter-Italic', interItalic, 400],
  ['Inter-Medium', inter, 500],
  ['Inter-MediumItalic', interItalic, 500],
  ['Inter-Regular', inter, 400],
] as const;

/** One file holds all weights of a typeface: naming a single weight fixes the face to it. */
const face = ([family, file, weight]: (typeof FACES)[number]) =>
  `@font-face{font-family:${family};src:url(${file}) format("woff2");font-weight:${weight};font-display:swap}`;

/** A common typeface stretched to the width of ours, so that lines don't move when the file arrives. */
const FALLBACK =
  '@font-face{font-family:Kit-Fallback;src:local(Arial),local(Roboto);size-adjust:107%;ascent-override:90%;descent-override:22%}';

const sheet = document.createElement('style');
sheet.textContent = FACES.map(face).join('') + FALLBACK;
document.head.append(sheet);

/** The page shows text at once and changes the typeface when it comes. */
export const useKitFonts = () => true;
