import { DeviceEventEmitter, NativeModules } from 'react-native';
import type { AttributedLink } from './AttributedLink';

const LAUNCH_LINK = { params: { $deeplink_path: 'link/home' }, uri: null, error: null };
const LATER_LINK = { params: { $deeplink_path: 'link/spend' }, uri: null, error: null };

test('the link that started the app is followed once, then those that come in', async () => {
  NativeModules.RNBranch = { redeemInitSessionResult: async () => LAUNCH_LINK };
  const { attributionLinks } = require('./attributionLinks') as typeof import('./attributionLinks');
  const heard: AttributedLink[] = [];
  const listen = () => attributionLinks.subscribe((link) => heard.push(link));
  const settle = () => new Promise(setImmediate);

  // Whoever leaves before the answer doesn't take the link along.
  listen()();
  const stop = listen();
  await settle();
  expect(heard).toEqual([LAUNCH_LINK]);
  stop();
  listen();
  await settle();
  DeviceEventEmitter.emit('RNBranch.initSessionSuccess', LATER_LINK);
  DeviceEventEmitter.emit('RNBranch.initSessionError', { error: 'timeout' });
  expect(heard).toEqual([LAUNCH_LINK, LATER_LINK, { error: 'timeout' }]);
});
