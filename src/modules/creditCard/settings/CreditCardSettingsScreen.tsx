/*
 * Draws the settings page from two hooks: one gives the rows along with their loading state, the
 * other the offer to move subscription payments to this card. The offer shows up either as a task
 * above the rows or as one of the rows, depending on displayType. Loaded takes the settings as if
 * they were a single query and passes the finished rows to a small list component. The header with
 * the benefits link and the task stand outside Loaded.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CellsSkeleton } from '../parts/CellsSkeleton';
import { CardBenefitsHeader } from './CardBenefitsHeader';
import type { CreditCardSettingsRoutes } from './routes';
import { SwitchPaymentsToCardTask } from './SwitchPaymentsToCardTask';
import { type SettingsRow, useSettingsRows } from './useSettingsRows';
import { useSwitchPaymentsToCard } from './useSwitchPaymentsToCard';
import './strings';

/** What can be set for the credit card, and what it brings. */
export function CreditCardSettingsScreen() {
  const { navigate } = useNavigation<NavigationProp<CreditCardSettingsRoutes>>();
  const { openSwitcher, displayType, markAsSeen } = useSwitchPaymentsToCard();
  // The opener goes to the rows only in the 'button' form; as a 'task' it is held back here and
  // used further down, so the offer isn't shown twice.
  const settings = useSettingsRows(displayType === 'button' ? openSwitcher : undefined);
  return (
    <ScrollLayout testID="credit-card-settings">
      <Box paddingTop="m">
        {settings.isCashRewards ? (
          <CardBenefitsHeader onBenefitsPress={() => navigate('CreditCardBenefits')} />
        ) : null}
        {openSwitcher && displayType === 'task' ? (
          <SwitchPaymentsToCardTask
            onPress={() => {
              // The time of the press is what later turns the task into a row. The write isn't
              // waited for, so the switcher opens at once.
              markAsSeen();
              openSwitcher();
            }}
          />
        ) : null}
        <Loaded
          query={settings}
          skeleton={
            <Card testID="credit-card-settings-rows">
              <CellsSkeleton amount={3} />
            </Card>
          }
          failedTitle={templateTs1('creditCardSettingsLoadFailed')}
          failedTestID="credit-card-settings-failed"
        >
          {(rows) => <Rows rows={rows} />}
        </Loaded>
      </Box>
    </ScrollLayout>
  );
}

/**
 * A disabled row keeps its texts but loses both chevron and press handler. `key` also goes into
 * analytics and the test id, so 'autopay' becomes credit-card-settings-autopay; renaming a key
 * changes both.
 */
const Rows = ({ rows }: { rows: SettingsRow[] }) => (
  <Card testID="credit-card-settings-rows">
    {rows.map(({ key, text, secondaryText, icon, disabled, onPress }, index) => (
      <SmallCell
        key={key}
        leftColumnPrimaryLabel={text}
        multilinePrimaryLabel
        leftColumnSecondaryLabel={secondaryText}
        multilineSecondaryLabel
        LeftmostColumn={<VANTUIcon name={icon} size="sxl" color="productCreditCardPrimary" />}
        chevron={!disabled}
        disabled={disabled}
        onPress={disabled ? undefined : onPress}
        borderBottom={index < rows.length - 1}
        analytics={['CreditCardSettingsRow', { row: key }]}
        testID={`credit-card-settings-${key}`}
      />
    ))}
  </Card>
);
