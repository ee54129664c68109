/*
 * Holds the box and label looks of button colours that stand outside the product families. Three
 * helpers keep the table short: one paints a box, one paints a label, and one puts a border on a
 * painted box. Tertiary entries are labels without a box, and no colour here has a banner look.
 * Keys must keep the form buttonText, variant, colour, because the content colours are looked up
 * by a name built that way.
 */
import type { ColorKey } from '../colors';
import { type BoxLook, boxLook, type TextLook, textLook } from './buttonLooks';
import { BUTTON_BORDER_WIDTH } from './buttonSizes';

/**
 * The order is rest, hover, pressed. All three have the same type, so a swap would still compile.
 * Loading reuses rest.
 */
const boxes = (rest: ColorKey, hover: ColorKey, pressed: ColorKey): BoxLook =>
  boxLook({ rest, disabled: 'gray400', hover, pressed });

/**
 * The look is spread first so that the disabled state given here replaces its own; otherwise a
 * disabled box would keep the coloured border from defaults.
 */
const bordered = (border: ColorKey, look: BoxLook): BoxLook => ({
  ...look,
  defaults: { borderWidth: BUTTON_BORDER_WIDTH, borderColor: border },
  disabled: { backgroundColor: 'gray400', borderColor: 'gray400' },
});

/**
 * Pressed falls back to the resting colour: label('black') stays black throughout, while
 * label('black', 'gray600') changes on press. Both turn contentTertiary when disabled.
 */
const label = (color: ColorKey, pressed: ColorKey = color): TextLook =>
  textLook({ rest: color, disabled: 'contentTertiary', hover: color, pressed });

/** Buttons whose colour belongs to no product. Only the variants a colour may take have a look. */
export const FIXED_BUTTONS = {
  buttonBoxPrimaryAzure: boxes('azure', 'azureLight', 'azureDark'),
  buttonTextPrimaryAzure: label('contentPrimaryDark'),
  buttonBoxSecondaryAzure: bordered('azureDark', boxes('azure2XDark', 'azureDark', 'azure2XDark')),
  buttonTextSecondaryAzure: label('azureLight'),
  buttonTextTertiaryAzure: label('azure', 'azureLight'),

  buttonBoxPrimaryAzureLight: boxes('azureLight', 'azureXLight', 'azure'),
  buttonTextPrimaryAzureLight: label('contentPrimaryDark'),

  buttonBoxPrimaryAzureDark: boxes('azureDark', 'azure2XDark', 'azure2XDark'),
  buttonTextPrimaryAzureDark: label('azureXLight'),

  buttonBoxPrimaryBlack: boxes('black', 'gray850', 'gray700'),
  buttonTextPrimaryBlack: label('white'),
  buttonBoxSecondaryBlack: bordered('black', boxes('transparent', 'blackAlpha60', 'blackAlpha')),
  buttonTextSecondaryBlack: label('black'),
  buttonTextTertiaryBlack: label('black', 'gray600'),

  buttonBoxPrimaryGray: boxes('gray700', 'gray600', 'gray850'),
  buttonTextPrimaryGray: label('contentPrimary'),
  buttonBoxSecondaryGray: bordered('gray500', boxes('gray850', 'gray700', 'gray900')),
  buttonTextSecondaryGray: label('contentPrimary'),

  buttonBoxPrimaryGray2: boxes('gray850', 'gray700', 'gray900'),
  buttonTextPrimaryGray2: label('contentPrimary'),
  buttonBoxSecondaryGray2: bordered('gray600', boxes('gray1000', 'gray850', 'black')),
  buttonTextSecondaryGray2: label('contentSecondary'),

  buttonBoxPrimaryWhite: boxes('white', 'gray200', 'gray250'),
  buttonTextPrimaryWhite: label('contentPrimaryDark'),
  buttonBoxSecondaryWhite: bordered('white', boxes('transparent', 'gray850', 'gray700')),
  buttonTextSecondaryWhite: label('white'),
  buttonTextTertiaryWhite: label('white', 'gray250'),

  buttonBoxPrimaryGrovane: boxes('grovaneMidBlue', 'grovaneBlue', 'grovaneDarkBlue'),
  buttonTextPrimaryGrovane: label('white'),
  buttonBoxSecondaryGrovane: bordered(
    'grovaneMidBlue',
    boxes('grovaneDarkBlue', 'grovaneBlue', 'grovaneDarkBlue'),
  ),
  buttonTextSecondaryGrovane: label('white'),
  buttonTextTertiaryGrovane: label('azureLight', 'azure'),
};
