/*
 * Renders navigation headers outside a navigator by calling their render functions with made-up
 * screen props. A table pairs each renderer with options, a second set of samples puts product
 * titles into the close-button header, and a third shows the logos alone. The first sample is
 * different: it connects a header to a real scroll position through a shared value, so its
 * response to scrolling can be seen.
 */
import type { ReactNode } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import {
  baseNavigationHeaderOptionsWithCloseButton,
  closeButtonHeader,
} from '@/core/header/closeButtonHeaders';
import {
  createNavigationInfoButton,
  ShareButton,
  supportChatHeaderRight,
} from '@/core/header/headerButtons';
import {
  baseNavigationHeaderOptions,
  type HeaderRendererProps,
  renderNavigationHeader,
  type ScreenOptions,
} from '@/core/header/navigationHeader';
import { ProductLogos } from '@/core/header/ProductLogos';
import {
  CreditBuilderTitle,
  CreditScoreTitle,
  TamloCashPlusLogo,
  TamloOnboardingL2LogoTitle,
  TamloTitleWithLogo,
  TamloWalletEcomLogo,
  TamloWalletL2Logo,
  VantuCashTitle,
  VantuLoansTitle,
} from '@/core/header/productTitles';
import { renderL1Header } from '@/core/header/renderL1Header';
import {
  renderInvestSearchL2Header,
  renderL2ProductHeader,
} from '@/core/header/secondLevelHeaders';
import { GalleryFullScreen } from './GalleryFullScreen';
import { GallerySample } from './GallerySample';

const nothing = () => {};
/**
 * Stands in for the navigator: it claims there is a screen to go back to, so back buttons have a
 * reason to show, while going back does nothing and there is no parent.
 */
const navigation = { canGoBack: () => true, goBack: nothing, getParent: nothing };
/**
 * Only navigation, options and back are filled in, hence the cast through unknown. A renderer that
 * reads another header prop, such as route, would get undefined here, and the compiler would not
 * warn about it.
 */
const screenWith = (options: ScreenOptions) =>
  ({ navigation, options, back: { title: 'Home' } }) as unknown as HeaderRendererProps;

const info = createNavigationInfoButton({ onPress: nothing });
/**
 * A function rather than an element, because headerRight expects something it can call to render.
 */
const share = () => <ShareButton onPress={nothing} />;
/**
 * Holds screen options and not a button, which is why it is spread into an entry's options instead
 * of being assigned to headerRight.
 */
const chat = supportChatHeaderRight({ onSupportChatPress: nothing });
const factor = {
  title: 'Payment history',
  subtitle: 'High impact',
  customBackTitle: 'Credit score',
};

/**
 * Each entry is a label, a renderer and the options for it. Labels are also keys, so they must be
 * unique. The welcome offer needs a wrapper, because renderNavigationHeader takes the title and
 * the showDeals flag directly instead of full header props.
 */
const HEADERS: [string, (props: HeaderRendererProps) => ReactNode, ScreenOptions][] = [
  ['Base', baseNavigationHeaderOptions, { title: 'Round-ups', headerRight: info }],
  ['Base, modal', baseNavigationHeaderOptions, { title: 'Add money', crossAsBack: true }],
  ['Base, text on the right', baseNavigationHeaderOptions, { title: 'Invite', headerRight: share }],
  ['Base, with close', baseNavigationHeaderOptionsWithCloseButton, { title: 'Transfer', ...chat }],
  ['Close', closeButtonHeader, { title: 'Terms' }],
  [
    'With the welcome offer',
    ({ options }) => renderNavigationHeader({ title: options.title, showDeals: true }),
    { title: 'Join' },
  ],
  ['First level', renderL1Header, { title: 'Wallet', headerRight: info }],
  ['Second level', renderL2ProductHeader, factor],
  ['Second level, search', renderInvestSearchL2Header, { customBackTitle: 'Investing' }],
];

/**
 * Shorthand properties make each component's name its label on the page, so renaming an import
 * renames the sample.
 */
const TITLES = {
  CreditBuilderTitle,
  CreditScoreTitle,
  TamloCashPlusLogo,
  TamloOnboardingL2LogoTitle,
  TamloTitleWithLogo,
  TamloWalletEcomLogo,
  TamloWalletL2Logo,
  VantuCashTitle,
  VantuLoansTitle,
};

/**
 * The renderers are called as plain functions, so any hook inside one would belong to this
 * component. That holds only while the tables are constant and the calls keep their number and
 * order. The logos are rendered as components instead.
 */
export const GalleryStackHeaders = () => (
  <>
    <GalleryFullScreen label="Header over a scrolled screen">
      <ScrolledUnderHeader />
    </GalleryFullScreen>
    {HEADERS.map(([label, render, options]) => (
      <GallerySample key={label} label={label}>
        {render(screenWith(options))}
      </GallerySample>
    ))}
    {Object.entries(TITLES).map(([name, title]) => (
      <GallerySample key={name} label={name}>
        {closeButtonHeader(screenWith({ headerTitle: title }))}
      </GallerySample>
    ))}
    {Object.entries(ProductLogos).map(([name, Logo]) => (
      <GallerySample key={name} label={`Logo: ${name}`}>
        <Logo />
      </GallerySample>
    ))}
  </>
);

function ScrolledUnderHeader() {
  // A shared value changes without rendering React again, so the header can follow the scroll
  // while the forty rows stay untouched.
  const scrollY = useSharedValue(0);
  // The header lies over the scroll view and comes after it, so it is drawn on top. The empty box
  // of HEADER_HEIGHT at the start of the content pushes the first row below it; without that box,
  // the row would begin hidden behind the header. The scroll handler and the header must share the
  // same scrollY.
  return (
    <Box flex={1}>
      <ScrollLayout
        testID="scrolled-screen"
        scrollHandler={({ nativeEvent }) => scrollY.set(nativeEvent.contentOffset.y)}
      >
        <Box height={HEADER_HEIGHT} />
        {Array.from({ length: 40 }, (_, index) => `Row ${index + 1}`).map((row) => (
          <Text key={row} variant="title-l-bold" color="accentA" paddingVertical="s">
            {row}
          </Text>
        ))}
      </ScrollLayout>
      <Box position="absolute" top={0} left={0} right={0}>
        {renderL1Header({ options: { title: 'Wallet' }, scrollY, headerHeight: HEADER_HEIGHT })}
      </Box>
    </Box>
  );
}
