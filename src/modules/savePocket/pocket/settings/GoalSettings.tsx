import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints';
import type { SavePocketRoutes } from '../../routes';
import { useSavePocketNavigation } from '../useSavePocketNavigation';
import '../strings';

type ChangeRoute = keyof Pick<
  SavePocketRoutes,
  'RenameSavePocket' | 'ChangeSavePocketIcon' | 'SavePocketSetGoal' | 'DeleteSavePocket'
>;
type Row = { route: ChangeRoute; label: string; value?: string };

/** All that a customer decided about a goal, to decide it anew. */
export function GoalSettings({ pocket }: { pocket: BankingPocket }) {
  const { navigate } = useSavePocketNavigation();
  const { pocket_id: pocketId, name, goal_amount: goal } = pocket;
  const rows: Row[] = [
    { route: 'RenameSavePocket', label: 'savePocketSettingsName', value: name },
    { route: 'ChangeSavePocketIcon', label: 'savePocketSettingsIcon' },
    {
      route: 'SavePocketSetGoal',
      label: 'savePocketSettingsGoalAmount',
      value: goal ? toCurrencyFormat(goal) : templateTs1('savePocketSettingsNoGoalAmount'),
    },
    { route: 'DeleteSavePocket', label: 'savePocketSettingsDelete' },
  ];
  return (
    <>
      <SectionTitle title={templateTs1('savePocketSettingsGoalTitle')} />
      <Card>
        {rows.map(({ route, label, value }, index) => (
          <SmallCell
            key={route}
            leftColumnPrimaryLabel={templateTs1(label)}
            leftColumnSecondaryLabel={value}
            borderBottom={index < rows.length - 1}
            onPress={() => navigate(route, { pocketId })}
            analytics={[route]}
            testID={`settings-${route}`}
          />
        ))}
      </Card>
    </>
  );
}
