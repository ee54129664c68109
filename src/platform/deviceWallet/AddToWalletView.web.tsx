/** The wallets have no software for browsers here. */
export { PlayedAddToWallet as AddToWalletView } from './PlayedAddToWallet';
