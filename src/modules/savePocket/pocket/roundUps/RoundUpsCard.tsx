import { SectionHeadings } from 'vantu-ui/accessibility/headingLevel';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';
import { useSavePocketNavigation } from '../useSavePocketNavigation';
import { RoundUpsTotal } from './RoundUpsTotal';
import { useRoundUpsTotal } from './useRoundUpsTotal';

/** Leads to what rounding up purchases has saved. */
export function RoundUpsCard() {
  const { navigate } = useSavePocketNavigation();
  const { total, hasFailed } = useRoundUpsTotal();
  return (
    <>
      <SectionTitle title={templateTs1('roundUps')} testID="round-ups-card-title" />
      {hasFailed ? (
        <SectionHeadings>
          <LoadFailedCard
            title={templateTs1('roundUpsLoadFailed')}
            testID="round-ups-card-failed"
          />
        </SectionHeadings>
      ) : (
        <Card
          onPress={total === undefined ? undefined : () => navigate('RoundUpsScreen')}
          analytics={['SavePocketRoundUps']}
          testID="round-ups-card"
        >
          <RoundUpsTotal
            eyebrow={templateTs1('savePocketsRoundUpsSubheader')}
            total={total}
            testID="round-ups-card-total"
          />
        </Card>
      )}
    </>
  );
}
