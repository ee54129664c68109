import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { latest } from '@/core/api/reading';
import { selectCreditBuilderIds } from '@/core/enrollments/enrollmentIdSelectors';
import { Loaded } from '@/core/layout/Loaded';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCreditBuilderPocketsQuery } from '@/domain/creditBuilder/creditBuilderPocketsApi';
import { selectCreditBuilderPocket } from '@/domain/creditBuilder/creditBuilderSelectors';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import './strings';

type LoadedAccountProps = {
  pocketId: string;
  testID: string;
  children: (pocket: CreditBuilderPocket) => ReactNode;
};

/** A screen about one credit builder account, or what is said in its place as long as it isn't known. */
export function LoadedAccount({ pocketId, testID, children }: LoadedAccountProps) {
  const { navigate } = useNavigation();
  const pocketIds = useAppSelector(selectCreditBuilderIds) ?? '';
  const query = useGetCreditBuilderPocketsQuery(
    { pocketIds },
    { skip: !pocketIds, refetchOnMountOrArgChange: true },
  );
  const pocket = useAppSelector(selectCreditBuilderPocket(pocketIds, pocketId));
  if (pocket) return children(pocket);
  return (
    <ScrollLayout testID={`${testID}-loading`}>
      <Loaded
        // Who has none, and so nothing to ask for, is shown the way to one, too.
        query={pocketIds ? latest(query) : { currentData: [], isFetching: false }}
        skeleton={<CardSectionSkeleton numberOfCells={3} testID={`${testID}-skeleton`} />}
        failedTitle={templateTs1('creditBuilderLoadFailed')}
        failedTestID={`${testID}-failed`}
      >
        {() => (
          <ListMessage
            title={templateTs1('creditBuilderMissingTitle')}
            text={templateTs1('creditBuilderMissingText')}
            buttonText={templateTs1('creditBuilderMissingButton')}
            buttonColor={getProductButtonColor('CreditBuilder')}
            onPress={() =>
              navigate(
                'Landing',
                { screen: 'HomeTab', params: { screen: 'CreditBuilder', initial: false } },
                { pop: true },
              )
            }
            analytics={['CreditBuilderMissing']}
            testID={`${testID}-missing`}
          />
        )}
      </Loaded>
    </ScrollLayout>
  );
}
