/*
 * Opens a deposit session: the device's identity and its details are read, shaped into one request
 * and sent as a banking command. The check desk reuses readDevice, so its commands name the device
 * in the same way as the session.
 */
import { getTimeZoneName } from '@/core/dates/timeZone';
import type { AppDispatch } from '@/core/store/createStore';
import { checkDepositCommands } from '@/domain/banking/commands/checkDepositCommands';
import { describeDevice } from '@/platform/device/describeDevice';
import { getDeviceId } from '@/platform/device/getDeviceId';
import type { RdcSession, RdcSessionRequest } from './endpoints';

/** Asks which pockets take checks, and up to what amount. */
export async function startRdcSession(dispatch: AppDispatch): Promise<RdcSession> {
  // Neither read needs the other, so they run side by side; if one fails, no request is sent.
  const [device, details] = await Promise.all([readDevice(), describeDevice()]);
  const { bankingCommandStartRdcSession } = checkDepositCommands.endpoints;
  const request = buildRdcSessionRequest(device, details);
  // unwrap turns a failed command into a rejection, so the caller gets a session or an error.
  return dispatch(bankingCommandStartRdcSession.initiate(request, { track: false })).unwrap();
}

/** What each command on a check says of where it comes from. */
export const readDevice = async () => ({
  device_identifier: await getDeviceId(),
  time_zone: getTimeZoneName(),
});

type DeviceDetails = Awaited<ReturnType<typeof describeDevice>>;

/**
 * The OS version includes the name, as in 'Android 14'; trim drops the space left when the version
 * is empty.
 */
export const buildRdcSessionRequest = (
  device: Pick<RdcSessionRequest, 'device_identifier' | 'time_zone'>,
  { phoneType, osName, osVersion, appVersion, make, model }: DeviceDetails,
): RdcSessionRequest => ({
  ...device,
  account_holder_attributes: [
    { name: 'ECPhoneType', value: phoneType },
    { name: 'ECPhoneOs', value: osName },
    { name: 'ECPhoneOsVersion', value: `${osName} ${osVersion}`.trim() },
    { name: 'ECPartnerVersion', value: appVersion },
    { name: 'ECAppDeviceMake', value: make },
    { name: 'ECAppDeviceModel', value: model },
  ],
});
