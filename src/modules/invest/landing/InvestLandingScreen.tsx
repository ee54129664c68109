/*
 * Lays out the landing page of investing and decides in one place which of its two faces is shown.
 * With an account, the customer gets the search field, the portfolio and the asset lists; without
 * one, the introduction. The ticker, the learn tile and the small print appear in both cases. The
 * sections get navigation or a callback from here. The settings button for the header is exported
 * separately and checks the enrollment itself.
 */
import { ScrollView } from 'react-native';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { SearchBar } from 'vantu-ui/molecules/search/SearchBar';
import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { Layout } from 'vantu-ui/templates/Layout';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { selectIsInvestUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { InvestNavigation } from '../routes';
import { AssetSection } from './AssetSection';
import { Disclaimer } from './Disclaimer';
import { FTUXHero } from './FTUXHero';
import { LearnSection } from './LearnSection';
import { PortfolioSnapshot } from './PortfolioSnapshot';
import { Ticker } from './Ticker';
import '@/core/products/productStrings';
import './strings';

/** The home of investing: what the customer has, or what it is about. */
export function InvestLandingScreen({ navigation }: { navigation: InvestNavigation }) {
  // Can be undefined, which the next line turns into the view for people without an account.
  const accountId = useAppSelector(selectInvestEnrollmentId);
  // The selector hook has to stay left of the &&: on the right it would be skipped whenever the id
  // is missing, and hooks must run in the same order on every render. The comparison also lets
  // TypeScript narrow the id to a defined value wherever this flag is tested.
  const isInvestUser = useAppSelector(selectIsInvestUser) && accountId !== undefined;
  // Shared by the ticker and the asset lists, so a symbol opens the same screen from either.
  const openAsset = (symbol: string) => navigation.navigate('AssetDetails', { symbol });
  // The title and the search field stand outside the scroll view and stay in place while the
  // sections move.
  return (
    <Layout withoutGutter testID="invest-landing-screen">
      <Text
        variant="title-xl-bold"
        color="contentPrimary"
        accessibilityRole="header"
        marginHorizontal="gutter"
        marginBottom="s"
      >
        {templateTs1('invest')}
      </Text>
      {isInvestUser ? <AssetSearchBar onPress={() => navigation.navigate('AssetSearch')} /> : null}
      <ScrollView showsVerticalScrollIndicator={false} tabIndex={0}>
        {isInvestUser ? (
          <PortfolioSnapshot accountId={accountId} navigation={navigation} />
        ) : (
          <FTUXHero navigation={navigation} />
        )}
        <Ticker onPressAsset={openAsset} />
        {isInvestUser ? <AssetSection accountId={accountId} onPressAsset={openAsset} /> : null}
        <LearnSection />
        <Disclaimer isInvestUser={isInvestUser} />
      </ScrollView>
    </Layout>
  );
}

/** Looks like the field that it leads to. */
const AssetSearchBar = ({ onPress }: { onPress: () => void }) => (
  <PressableContainer
    accessibilityLabel={templateTs1('investLandingSearchPlaceholder')}
    marginHorizontal="gutter"
    marginBottom="m"
    onPress={onPress}
    analytics={['InvestLandingAssetSearchBarButton']}
    testID="invest-landing-asset-search"
  >
    <SearchBar
      placeholder={templateTs1('investLandingSearchPlaceholder')}
      testID="invest-landing-asset-search-bar"
    />
  </PressableContainer>
);

/** Stands in the header of those who have an account. */
export function InvestSettingsButton({ onPress }: { onPress: () => void }) {
  // The hook runs on every render, before the early return, so the button comes and goes with the
  // enrollment.
  if (!useAppSelector(selectIsInvestUser)) return null;
  return (
    <NavigationHeaderAction
      icon="GenericSettings"
      iconSize="l"
      accessibilityLabel={templateTs1('investSettings')}
      onPress={onPress}
      analytics={['InvestSettingsButton']}
      testID="invest-settings-nav-button"
    />
  );
}
