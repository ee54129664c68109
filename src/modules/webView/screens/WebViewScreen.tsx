import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { WebPageLayout } from '@/components/WebPageLayout';
import type { WebViewRoutes } from '../routes';

export const WebViewScreen = ({
  route,
}: NativeStackScreenProps<WebViewRoutes, 'WebViewScreen'>) => (
  <WebPageLayout url={route.params.url} testID="web-view-screen" pageTestID="web-view" />
);
