import { Box } from 'vantu-ui/atoms/Box';
import { baseNavigationHeaderOptions } from './baseNavigationHeaderOptions';
import { CloseButton } from './CloseButton';
import type { HeaderRendererProps } from './screenOptions';

/** The base header with a button at its right end that leaves the whole flow. */
export function baseNavigationHeaderOptionsWithCloseButton(props: HeaderRendererProps) {
  const { navigation, options } = props;
  const headerRight: typeof options.headerRight = (item) => (
    <Box flexDirection="row" alignItems="center" gap="s">
      {options.headerRight?.(item)}
      <CloseButton navigation={navigation} navigationAction="go-to-parent" />
    </Box>
  );
  return baseNavigationHeaderOptions({ ...props, options: { ...options, headerRight } });
}
