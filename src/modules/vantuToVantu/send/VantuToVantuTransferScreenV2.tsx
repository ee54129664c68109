import type { StaticScreenProps } from '@react-navigation/native';
import { toCurrencyFormat } from '@/core/format/currency';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { VantuToVantuTransferRouteParams } from '../navigation/routes';
import type { LogError } from './LogError';
import { RecipientBadge } from './RecipientBadge';
import { SendLayout } from './SendLayout';
import './strings';
import { useSendHeader } from './useSendHeader';
import { useSendScreen } from './useSendScreen';

const logger = new EnhancedLogger({ namespace: 'VantuToVantuTransferScreenV2', teamTag: 'MONEY' });
const logError: LogError = (message, err, context) => logger.error(message, { err, ...context });

type Props = StaticScreenProps<VantuToVantuTransferRouteParams | undefined>;

/** Pays a person, shown above the amount, and tells ahead what is left of the day's limit. */
export function VantuToVantuTransferScreenV2({ route: { params = {} } }: Props) {
  const screen = useSendScreen(params, logError);
  const { person, progress, form } = screen;
  useSendHeader({ title: person?.fullName, stage: progress.stage });
  const hint =
    form.limitLeft === undefined
      ? undefined
      : templateTs1('sendLimitLeftText', { amount: toCurrencyFormat(form.limitLeft) });
  return (
    <SendLayout screen={screen} hint={hint} testID="vantu-to-vantu-transfer-v2">
      <RecipientBadge person={person} />
    </SendLayout>
  );
}
