import type { StaticScreenProps } from '@react-navigation/native';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  getPocketInterestRate,
  getPocketInterestRateCap,
  getPocketSplitInterestRate,
  toAPYWithLabel,
} from '@/domain/banking/pockets/pocketInterest';
import '../strings';
import { usePocket } from '../usePocket';

/** Explains why a part of the balance earns less. */
export function AboutSplitApyScreen({ route }: StaticScreenProps<{ pocketId: string }>) {
  const { pocket } = usePocket(route.params.pocketId);
  return (
    <ScrollLayout testID="about-split-apy">
      <PageTitle
        title={templateTs1('savePocketSplitApyHeader')}
        subtitle={
          pocket &&
          templateTs1('savePocketSplitApyDescription', {
            apy: toRate(getPocketInterestRate(pocket)),
            splitApy: toRate(getPocketSplitInterestRate(pocket)),
            cap: toCurrencyFormat(getPocketInterestRateCap(pocket), false),
          })
        }
      />
    </ScrollLayout>
  );
}

const toRate = (rate?: number) => (rate === undefined ? '' : toAPYWithLabel(rate));
