/*
 * Joins the shared sending logic to the shared layout, adding a header with the recipient's name
 * and address and a logger of its own. The route may come without params, in which case
 * useSendScreen gets an empty object.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { baseLogger } from '@/core/logger/baseLogger';
import type { VantuToVantuTransferRouteParams } from '../routes';
import type { LogError } from './Payment';
import { SendLayout } from './SendLayout';
import { useSendHeader, useSendScreen } from './useSendScreen';

const logger = baseLogger.extend('VantuToVantuTransferScreen');
/**
 * The context is spread last, so a team_tag or error inside it would win over the ones set here.
 */
const logError: LogError = (message, error, context) =>
  logger.error(message, { error, team_tag: 'MONEY', ...context });

type Props = StaticScreenProps<VantuToVantuTransferRouteParams | undefined>;

/** Pays a person, whom the header names. */
export function VantuToVantuTransferScreen({ route: { params = {} } }: Props) {
  const screen = useSendScreen(params, logError);
  const { person, progress } = screen;
  useSendHeader({ title: person?.fullName, subtitle: person?.address, stage: progress.stage });
  return <SendLayout screen={screen} testID="vantu-to-vantu-transfer" />;
}
