/*
 * Lays out a titled list of savings pockets and decides where their interest rate is told. If
 * there is a label for the whole list it stands beside the title, and the cells get no rate;
 * otherwise each cell gets its own. The caller draws the cells through renderCell, while the list
 * supplies the press handler, test id, keys and dividers.
 */
import { useNavigation } from '@react-navigation/native';
import { Fragment, type ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle, SectionTitleRightLabel } from 'vantu-ui/molecules/SectionTitle';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { getPocketInterestRate, toAPYWithLabel } from '@/domain/banking/pockets/pocketInterest';
import { selectIsSavingsSplitApyVisible } from '@/domain/banking/pockets/savingsSelectors';

/** What a list tells each of its cells. */
export type SavingsCellData = {
  /** Percent a year, where the list doesn't say it for all. */
  interestRate?: number;
  onPress?: () => void;
  testID: string;
};

interface SavingsListProps {
  /** Begins the test ids. */
  name: 'pocket' | 'goal';
  title: string;
  pockets: readonly BankingPocket[];
  /** What all of them earn, if it is the same. */
  commonRate: string;
  /**
   * Must pass data on to the cell it returns, as the rate, the press handler and the test id reach
   * the cell only this way.
   */
  renderCell: (pocket: BankingPocket, data: SavingsCellData) => ReactNode;
}

/** Pockets that the customer saves in, under what they earn. */
export function SavingsList(props: SavingsListProps) {
  const { name, title, pockets, commonRate, renderCell } = props;
  const userId = useAppSelector(selectUserId);
  const isSplit = useAppSelector(selectIsSavingsSplitApyVisible(userId));
  const { navigate } = useNavigation();
  // A split rate wins over commonRate. If neither gives a label, the rates move into the cells:
  // pockets at 3 and 1 percent are then labelled one by one.
  const label = isSplit ? templateTs1('splitApy') : commonRate;
  const sectionID = `${name}-list-section`;
  return (
    <Box>
      <SectionTitle
        title={title}
        rightNode={label ? <SectionTitleRightLabel label={label} testID={sectionID} /> : undefined}
        testID={sectionID}
      />
      {pockets.length > 0 ? (
        <Card testID={`${name}-list-card`}>
          {pockets.map((pocket, index) => {
            // Made per pocket, so that each cell opens the details of its own pocket_id.
            const openDetails = () =>
              navigate('SavePocket', {
                screen: 'SavePocketDetails',
                params: { pocketId: pocket.pocket_id },
              });
            return (
              <Fragment key={pocket.pocket_id}>
                {index > 0 ? <Divider color="borderPrimary" /> : null}
                {renderCell(pocket, {
                  interestRate: label ? undefined : getPocketInterestRate(pocket),
                  onPress: openDetails,
                  testID: `${name}-list-cell-${pocket.pocket_id}`,
                })}
              </Fragment>
            );
          })}
        </Card>
      ) : null}
    </Box>
  );
}

/**
 * Compares with undefined rather than testing for a falsy value, so a rate of 0 still gets a
 * label.
 */
export const toRateLabel = (rate?: number) =>
  rate === undefined
    ? undefined
    : ({ text: toAPYWithLabel(rate), color: 'contentAccent' } as const);
