import { config } from './config';

const THIS_MACHINE = /^localhost(?=[:/]|$)/;

/** Where card data is sent: encrypted always, except to the stand-in on this machine. */
export function cardVaultUrl(path: string, host = config.VGS_HALDEN_HOST_NAME): string {
  return `${THIS_MACHINE.test(host) ? 'http' : 'https'}://${host}${path}`;
}
