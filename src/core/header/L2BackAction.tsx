import { Box } from 'vantu-ui/atoms/Box';
import { getKitString } from 'vantu-ui/strings/getKitString';
import { BackButtonAction } from './BackButtonAction';
import type { HeaderRendererProps } from './screenOptions';

type L2BackActionProps = Pick<HeaderRendererProps, 'navigation' | 'options'>;

/** The way back of second-level screens, under the name the screen gives it. */
export const L2BackAction = ({ navigation, options: { customBackTitle } }: L2BackActionProps) => (
  <Box flexDirection="row" alignItems="center">
    <BackButtonAction
      navigation={navigation}
      backTitle={typeof customBackTitle === 'string' ? customBackTitle : getKitString('back')}
    />
  </Box>
);
