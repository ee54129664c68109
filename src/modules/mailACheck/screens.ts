import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { interstitialOptions } from '@/core/header/interstitialOptions';
import { screenOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

type Props = {
  navigation: { navigate: (name: 'MailACheckExitModal') => void; goBack: () => void };
  route: { params?: { isEdit?: boolean } };
};

/** A step back from changing one thing loses nothing; leaving the flow does, so that asks first. */
const closeButton = ({ navigation }: Pick<Props, 'navigation'>, goesBackOnly = false) =>
  createNavigationCloseButton({
    onPress: goesBackOnly ? navigation.goBack : () => navigation.navigate('MailACheckExitModal'),
  });

const title = () => templateTs1('mailACheckScreenTitle');

const step = (props: Props) => screenOptions({ title: title(), headerRight: closeButton(props) });

/** A step that can also be opened to change one thing of the review. */
const editableStep = (props: Props) =>
  screenOptions({
    title: title(),
    headerBackVisible: !props.route.params?.isEdit,
    headerRight: closeButton(props, props.route.params?.isEdit),
  });

const loadNameScreens = () => import('./nameScreens');

/** Sending somebody a check by mail. */
export const mailACheckScreens = {
  MailACheckInterstitial: {
    screen: lazyScreen(() =>
      import('./MailACheckInterstitialScreen').then(
        (module) => module.MailACheckInterstitialScreen,
      ),
    ),
    options: interstitialOptions('vantuCashSinglePlus', 'MailACheckInterstitialX'),
  },
  MailACheckAmountV2: {
    screen: lazyScreen(() =>
      import('./MailACheckAmountV2Screen').then((module) => module.MailACheckAmountV2Screen),
    ),
    options: (props: Props) =>
      screenOptions({
        title: title(),
        headerBackVisible: false,
        headerRight: closeButton(props, props.route.params?.isEdit),
      }),
  },
  MailACheckName: {
    screen: lazyScreen(() => loadNameScreens().then((module) => module.MailACheckNameScreen)),
    options: step,
  },
  MailACheckEditName: {
    screen: lazyScreen(() => loadNameScreens().then((module) => module.MailACheckEditNameScreen)),
    options: (props: Props) =>
      screenOptions({
        title: title(),
        headerBackVisible: false,
        headerRight: closeButton(props, true),
      }),
  },
  MailACheckAddressManual: {
    screen: lazyScreen(() =>
      import('./MailACheckAddressManualScreen').then(
        (module) => module.MailACheckAddressManualScreen,
      ),
    ),
    options: editableStep,
  },
  MailACheckReview: {
    screen: lazyScreen(() =>
      import('./review/MailACheckReviewScreen').then((module) => module.MailACheckReviewScreen),
    ),
    options: step,
  },
  MailACheckExitModal: {
    screen: lazyScreen(() =>
      import('./MailACheckExitModal').then((module) => module.MailACheckExitModal),
    ),
    options: screenOptions({
      headerShown: false,
      presentation: 'transparentModal',
      animation: 'none',
    }),
  },
};
