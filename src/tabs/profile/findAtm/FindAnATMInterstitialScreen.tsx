import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useIsPlusUser } from '@/domain/bankingUser/useIsPlusUser';
import type { ProfileRoutes } from '../routes';
import './strings';

type Props = NativeStackScreenProps<ProfileRoutes, 'FindAnATMInterstitial'>;

const TEST_ID = 'find-an-atm-interstitial';

/** What customers with "plus" gain at cash machines; nobody else sees it. */
export function FindAnATMInterstitialScreen({ navigation }: Props) {
  const { isPlusUser, isLoading } = useIsPlusUser({});
  const leave = useEffectEvent(() => navigation.goBack());
  useEffect(() => {
    if (!isLoading && !isPlusUser) leave();
  }, [isLoading, isPlusUser]);

  return (
    <ModularInterstitial
      product="Cash"
      HeaderIllustration={
        <LargeIcon name="AccountLocateAtm" containerHeight={200} testID={`${TEST_ID}-picture`} />
      }
      Header={
        <Headline
          size="large"
          title={templateTs1('findAnATMInterstitialTitle')}
          subtitle={templateTs1('findAnATMInterstitialSubTitle')}
          testID={`${TEST_ID}-headline`}
        />
      }
      Body={
        <BulletPlatter
          items={[
            {
              id: 'near',
              title: templateTs1('findAnATMValueProp1'),
              icon: { name: 'GenericSearch' },
              testID: `${TEST_ID}-near`,
            },
            {
              id: 'cash',
              title: templateTs1('findAnATMValueProp2'),
              icon: { name: 'GenericMoney' },
              testID: `${TEST_ID}-cash`,
            },
            {
              id: 'free',
              title: templateTs1('findAnATMValueProp3'),
              icon: { name: 'CashControlVantuToVantu' },
              testID: `${TEST_ID}-free`,
            },
          ]}
          testID={`${TEST_ID}-platter`}
        />
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            analytics={['FindAnATMInterstitialCTA']}
            onPress={() => navigation.navigate('FindAnATM', { isModal: true })}
            testID={TEST_ID}
          >
            {templateTs1('navigationFindAnATMTitle')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}
