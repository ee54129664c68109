import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { toDateFormat } from '@/core/dates/formatDate';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ActivationChecklistRoutes } from '../routes';
import { ChecklistTasks, ChecklistTasksSkeleton } from './ChecklistTasks';
import { Footer } from './Footer';
import { OptOutDialog } from './OptOutDialog';
import { useActivationChecklist } from './useActivationChecklist';
import '@/domain/activationChecklist/strings';

type Props = NativeStackScreenProps<ActivationChecklistRoutes, 'AccountActivationChecklist'>;

export function AccountActivationChecklistScreen({ route }: Props) {
  const { product } = route.params;
  const screen = useActivationChecklist();
  const { checklist, optOutDialog } = screen;
  const bonus = checklist?.bonus_amount;
  useScreenFocusTimer(route.name);

  if (!checklist && !screen.isLoading) {
    return <NoChecklist onRetry={screen.hasFailed ? screen.retry : undefined} />;
  }
  return (
    <ScrollLayout testID="account-activation-checklist">
      <CopyHeader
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
