/*
 * Puts a section title above a RoundUpsTotal that opens RoundUpsScreen when pressed; loading and
 * failure are dealt with inside RoundUpsTotal, so the title stands there in either case.
 */
import { SectionHeadings } from 'vantu-ui/accessibility/headingLevel';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';
import { useSavePocketNavigation } from '../useSavePocketNavigation';
import { RoundUpsTotal } from './RoundUpsTotal';

/** Leads to what rounding up purchases has saved. */
export function RoundUpsCard() {
  const { navigate } = useSavePocketNavigation();
  return (
    <>
      <SectionTitle title={templateTs1('roundUps')} testID="round-ups-card-title" />
      <SectionHeadings>
        <RoundUpsTotal
          eyebrow={templateTs1('savePocketsRoundUpsSubheader')}
          onPress={() => navigate('RoundUpsScreen')}
          testID="round-ups-card"
        />
      </SectionHeadings>
    </>
  );
}
