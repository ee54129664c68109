import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { interstitialOptions } from '@/core/header/interstitialOptions';
import { screenOptions } from '@/core/header/navigationHeader';
import { DIALOG_PAGE } from '@/core/navigation/dialogPage';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

type Props = {
  navigation: { navigate: (name: 'MailACheckExitModal') => void; goBack: () => void };
  route: { params?: { isEdit?: boolean } };
};

type Step = {
  /** Changes one thing of a check that is filled in. */
  isEdit?: boolean;
  hasWayBack?: boolean;
};

/** Leaving the flow loses what was entered, so that asks first; leaving a change loses nothing. */
function stepOptions({ navigation, route }: Props, step: Step = {}) {
  const { isEdit = route.params?.isEdit, hasWayBack = !isEdit } = step;
  return screenOptions({
    title: templateTs1('mailACheckScreenTitle'),
    headerBackVisible: hasWayBack,
    headerRight: createNavigationCloseButton({
      onPress: isEdit ? navigation.goBack : () => navigation.navigate('MailACheckExitModal'),
    }),
  });
}

const loadFlow = () => import('./flow');

/** Sending somebody a check by mail. */
export const mailACheckScreens = {
  MailACheckInterstitial: {
    screen: lazyScreen(
      () => import('./MailACheckInterstitialScreen'),
      'MailACheckInterstitialScreen',
    ),
    options: interstitialOptions('vantuCashSinglePlus', 'MailACheckInterstitialX'),
  },
  MailACheckAmountV2: {
    screen: lazyScreen(loadFlow, 'MailACheckAmountV2Screen'),
    options: (props: Props) => stepOptions(props, { hasWayBack: false }),
  },
  MailACheckAmount: {
    screen: lazyScreen(loadFlow, 'MailACheckAmountScreen'),
    options: (props: Props) => stepOptions(props, { hasWayBack: false }),
  },
  MailACheckName: {
    screen: lazyScreen(loadFlow, 'MailACheckNameScreen'),
    options: (props: Props) => stepOptions(props),
  },
  MailACheckEditName: {
    screen: lazyScreen(loadFlow, 'MailACheckEditNameScreen'),
    options: (props: Props) => stepOptions(props, { isEdit: true }),
  },
  MailACheckAddressManual: {
    screen: lazyScreen(loadFlow, 'MailACheckAddressManualScreen'),
    options: (props: Props) => stepOptions(props),
  },
  MailACheckReview: {
    screen: lazyScreen(loadFlow, 'MailACheckReviewScreen'),
    options: (props: Props) => stepOptions(props),
  },
  MailACheckExitModal: {
    screen: lazyScreen(loadFlow, 'MailACheckExitModal'),
    options: DIALOG_PAGE,
  },
};
