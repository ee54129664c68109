/*
 * Joins the shared sending logic to the shared layout, placing a badge with the recipient above
 * the amount and offering the remaining limit as a hint. SendLayout shows that hint only while the
 * screen is idle and no payment is in doubt. The badge adapts to the window's height and to a
 * recipient who isn't known yet.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { ContactAvatar } from '@/components/ContactAvatar';
import { toCurrencyFormat } from '@/core/format/currency';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { describeRecipient } from '@/domain/vantuToVantu/directory/recipients';
import type { VantuToVantuTransferRouteParams } from '../routes';
import type { LogError } from './Payment';
import { SendLayout } from './SendLayout';
import { useSendHeader, useSendScreen } from './useSendScreen';
import './strings';

const logger = new EnhancedLogger({ namespace: 'VantuToVantuTransferScreenV2', teamTag: 'MONEY' });
/**
 * Passes the error under the name err, and a context with the same member would replace it.
 */
const logError: LogError = (message, err, context) => logger.error(message, { err, ...context });

type Props = StaticScreenProps<VantuToVantuTransferRouteParams | undefined>;

/** Pays a person, shown above the amount, and tells ahead what is left of the day's limit. */
export function VantuToVantuTransferScreenV2({ route: { params = {} } }: Props) {
  const screen = useSendScreen(params, logError);
  const { person, progress, form } = screen;
  // The header gets no subtitle, because the badge below it already shows the address.
  useSendHeader({ title: person?.fullName, stage: progress.stage });
  // Compared with undefined rather than tested for truth, so a limit used up to 0 is still told.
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

/** Shorter windows need all their room for the amount and the keypad. */
const HEIGHT_FOR_MONOGRAM = 760;

/** The recipient's monogram, with the user name or number that the money goes by. */
function RecipientBadge({ person }: { person?: ReturnType<typeof describeRecipient> }) {
  // Read through a hook, so turning or resizing the window can bring the monogram in or take it
  // away.
  const { height } = useThemedWindowDimensions();
  // A skeleton of the same size holds the place until the recipient is known, which keeps the
  // amount from jumping.
  const monogram = person ? (
    <ContactAvatar
      name={person.firstName}
      lastName={person.lastName}
      size="xxl"
      textVariant="title-m-bold"
    />
  ) : (
    <CircleWell size="xxl" skeleton />
  );
  // At a height of 760 the monogram shows, at 759 it doesn't; the address line stays in both
  // cases. The single space keeps that line's height while there is no address to show.
  return (
    <Box alignItems="center">
      {height >= HEIGHT_FOR_MONOGRAM ? <Box paddingVertical="xs">{monogram}</Box> : null}
      <Text variant="title-s-regular" color="contentSecondary" numberOfLines={1}>
        {person?.address ?? ' '}
      </Text>
    </Box>
  );
}
