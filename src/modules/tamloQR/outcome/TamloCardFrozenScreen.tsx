import { Button } from 'vantu-ui/molecules/button/Button';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useTrackTamloScreen } from '@/domain/wallet/useTrackTamloScreen';
import type { TamloScreenProps } from '../TamloScreen';
import { TamloOutcome } from './TamloOutcome';
import '../strings';

const TEST_ID = 'tamlo-card-frozen-screen';

/** The wallet holds no card that can pay. */
export function TamloCardFrozenScreen({ navigation }: Pick<TamloScreenProps, 'navigation'>) {
  useTrackTamloScreen({ screenLogName: 'PayWithVANTUCardFrozen' });
  const hasDebitCard = useAppSelector(selectIsBankingActiveUser);
  const openCardSettings = () => {
    navigation.popToTop();
    navigation.getParent()?.navigate('Card', { screen: 'CardDetails' });
  };
  return (
    <TamloOutcome
      title={templateTs1('tamloCardFrozenHeader')}
      subtitle={templateTs1('tamloCardFrozenSubheader')}
      buttons={
        <>
          {hasDebitCard && (
            <Button
              color="productWallet"
              onPress={openCardSettings}
              analytics={['CardFrozenPrimary']}
              testID={`${TEST_ID}-primary-button`}
            >
              {templateTs1('cardSettings')}
            </Button>
          )}
          <Button
            variant="tertiary"
            color="productWallet"
            onPress={() => navigation.popToTop()}
            analytics={['CardFrozenSecondary']}
            testID={`${TEST_ID}-tertiary-button`}
          >
            {templateTs1('cancel')}
          </Button>
        </>
      }
      testID={TEST_ID}
    />
  );
}
