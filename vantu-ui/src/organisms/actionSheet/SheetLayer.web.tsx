export { BrowserLayer as SheetLayer } from '../../overlay/BrowserLayer';
