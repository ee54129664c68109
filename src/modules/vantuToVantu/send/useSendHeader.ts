import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { screenOptions } from '@/core/header/navigationHeader';
import type { SendProgress } from './SendProgress';

type Header = { title?: string; subtitle?: string; stage: SendProgress['stage'] };

/** Names the recipient. No way out works while a payment is on its way, so its end is seen. */
export function useSendHeader({ title, subtitle, stage }: Header) {
  const navigation = useNavigation();
  usePreventRemove(stage === 'Processing', () => {});
  useLayoutEffect(() => {
    const headerRight = createNavigationCloseButton({
      disabled: stage !== 'Initial',
      onPress: () =>
        navigation.navigate('MoveMoney', {
          screen: 'VantuToVantuExitModal',
          params: { isOnboardingFlow: false },
        }),
    });
    navigation.setOptions(screenOptions({ title: title || ' ', subtitle, headerRight }));
  }, [navigation, title, subtitle, stage]);
}
