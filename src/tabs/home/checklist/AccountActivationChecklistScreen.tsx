/*
 * Shows the account activation checklist with its tasks, the terms and a way to opt out.
 * useActivationChecklist holds the state, both the checklist and whether the dialog is open; the
 * components here draw it and send presses back. Opting out takes two steps: the footer's button
 * opens the dialog, and only the dialog calls leave.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { toDateFormat } from '@/core/dates/formatDate';
import { ConfirmDialogModal } from '@/core/dialogs/ConfirmDialog';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ChecklistTasks, ChecklistTasksSkeleton } from './ChecklistTasks';
import type { ActivationChecklistRoutes } from './routes';
import { useActivationChecklist } from './useActivationChecklist';
import './strings';

type Props = NativeStackScreenProps<ActivationChecklistRoutes, 'AccountActivationChecklist'>;

export function AccountActivationChecklistScreen({ route }: Props) {
  const { product } = route.params;
  const screen = useActivationChecklist();
  const { checklist, optOutDialog } = screen;
  // Undefined until the checklist is loaded. Texts with a bonus are used only for a truthy amount,
  // so nobody reads of a bonus of $0.
  const bonus = checklist?.bonus_amount;
  useScreenFocusTimer(route.name);

  // A loaded checklist comes first, even if a later request failed, and loading goes on to the
  // skeleton. What is left ends here: after a failure with a retry, otherwise with the plain news
  // that there is no checklist. The hooks stand above this return, because React needs them on
  // each render.
  if (!checklist && !screen.isLoading) {
    return <NoChecklist onRetry={screen.hasFailed ? screen.retry : undefined} />;
  }
  // The title shows during loading, too, with the subtitle that names no bonus. Footer and dialog
  // wait for the checklist, so nobody can opt out before it is there.
  return (
    <ScrollLayout testID="account-activation-checklist">
      <PageTitle
        title={templateTs1('activationChecklistTitle')}
        subtitle={
          bonus
            ? templateTs1('activationChecklistSubtitleWithBonus', {
                bonus: safeToCurrencyFormat({ value: bonus, includeCents: false }),
              })
            : templateTs1('activationChecklistSubtitle')
        }
        testID="activation-checklist"
      />
      {checklist ? (
        <>
          <ChecklistTasks tasks={checklist.tasks} product={product} />
          <Footer
            expirationDate={toDateFormat(checklist.expires_at ?? '', 'lt_month_sn_day')}
            onOptOutPress={optOutDialog.open}
            termsUrl={config.VANTU_CASH_REWARDS_PROGRAM_TERMS}
            product={product}
          />
          <OptOutDialog
            isVisible={optOutDialog.isVisible}
            isLoading={screen.isLeaving}
            bonus={bonus}
            product={product}
            onConfirm={screen.leave}
            onCancel={optOutDialog.close}
          />
        </>
      ) : (
        <ChecklistTasksSkeleton />
      )}
    </ScrollLayout>
  );
}

interface FooterProps {
  expirationDate: string;
  /**
   * Without it, the opt-out button is left out and only the terms remain.
   */
  onOptOutPress?: () => void;
  termsUrl: string;
  product: ProductName;
}

/**
 * The sentence on the terms is put together from several strings, so that just its middle part is
 * a link. Nesting the link within the Text keeps it in the flow of the line.
 */
const Footer = ({ expirationDate, onOptOutPress, termsUrl, product }: FooterProps) => (
  <Box gap="s" marginBottom="m">
    {onOptOutPress ? (
      <Button
        variant="tertiary"
        color={getProductButtonColor(product)}
        onPress={onOptOutPress}
        analytics={['OptOutButton']}
        testID="account-activation-checklist-opt-out-link"
      >
        {templateTs1('activationChecklistOptOutAction')}
      </Button>
    ) : null}
    <Text variant="title-xs-regular" color="contentTertiary" textAlign="center">
      {templateTs1('activationChecklistTermsFooter1_V4', { expirationDate })}
      {templateTs1('space')}
      <InlineLink
        accessibilityRole="link"
        color="contentTertiary"
        onPress={() => openUrlInBrowser(termsUrl)}
        testID="see-terms"
      >
        {templateTs1('activationChecklistTermsFooter2_V4')}
      </InlineLink>
      {templateTs1('dot')}
    </Text>
  </Box>
);

interface OptOutDialogProps {
  isVisible: boolean;
  /**
   * True while leaving is under way: the opt-out button shows it, and the dialog can't be
   * dismissed.
   */
  isLoading: boolean;
  bonus?: number;
  product: ProductName;
  /**
   * Opts out. It hangs on the dialog's cancel button.
   */
  onConfirm: () => void;
  /**
   * Keeps the checklist. It hangs on the dialog's confirm button.
   */
  onCancel: () => void;
}

/**
 * The handlers are crossed on purpose: the confirm button of ConfirmDialogModal calls onCancel,
 * and its cancel button calls onConfirm. Pairing them by name would make the main button opt the
 * customer out. While isLoading is true, onRequestClose is undefined, so a request to close
 * doesn't reach onCancel in the middle of leaving.
 */
function OptOutDialog(props: OptOutDialogProps) {
  const { bonus } = props;
  return (
    <ConfirmDialogModal
      isVisible={props.isVisible}
      product={props.product}
      icon="GenericWarningCircle"
      header={templateTs1('activationChecklistOptOutHeader')}
      primaryBody={
        bonus
          ? templateTs1('activationChecklistOptOutBodyWithBonus', {
              bonus: safeToCurrencyFormat({ value: bonus, includeCents: false }),
            })
          : templateTs1('activationChecklistOptOutBody')
      }
      // Staying is the main way on.
      confirmButtonText={templateTs1('activationChecklistOptOutCancel')}
      onConfirmPress={props.onCancel}
      cancelButtonText={templateTs1('activationChecklistOptOutConfirm')}
      cancelButtonLoading={props.isLoading}
      onCancelPress={props.onConfirm}
      onRequestClose={props.isLoading ? undefined : props.onCancel}
      testID="activation-checklist-opt-out"
    />
  );
}

/**
 * onRetry also tells the two cases apart: if given, the text speaks of a failure and the link
 * appears; if not, the text says that there is no checklist. The live region lets a screen reader
 * announce the text when it changes, without cutting off other speech.
 */
const NoChecklist = ({ onRetry }: { onRetry?: () => void }) => (
  <Box flex={1} alignItems="center" justifyContent="center" gap="m" padding="xl">
    <Text variant="body-m-regular" color="contentSecondary" accessibilityLiveRegion="polite">
      {templateTs1(onRetry ? 'activationChecklistFailed' : 'activationChecklistNone')}
    </Text>
    {onRetry ? (
      <Link
        label={templateTs1('activationChecklistRetry')}
        variant="title-s-bold"
        onPress={onRetry}
        testID="activation-checklist-retry"
      />
    ) : null}
  </Box>
);
