import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScreenLoading } from '@/core/navigation/ScreenLoading';
import type { SignInRoutes } from '../routes';
import { useFinishByMagicLink } from './useFinishByMagicLink';

type Props = NativeStackScreenProps<SignInRoutes, 'MagicLink'>;

/** Where the link of the e-mail leads. */
export function MagicLinkScreen({ route }: Props) {
  const { hasFailed, retry } = useFinishByMagicLink(route.params?.token);
  return <ScreenLoading hasFailed={hasFailed} onRetry={retry} />;
}
