/** The wallets have no software for browsers here. */
export { askPlayedWallet as getCardWalletStatus } from './cardWallet';
