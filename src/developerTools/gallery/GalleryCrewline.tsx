import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Layout } from 'vantu-ui/templates/Layout';
import { CrewlineStack } from '@/modules/crewline/CrewlineStack';
import { CrewlineCard } from '@/tabs/home/cards/CrewlineCard';
import { GalleryPage } from './GalleryPage';

const Root = createNativeStackNavigator();

/** The workplace product, which only development builds show at home. Needs a customer who is signed in. */
export const GalleryCrewline = () => (
  <GalleryPage label="Crewline">
    <Root.Navigator screenOptions={{ headerShown: false }}>
      <Root.Screen name="Home" component={Home} />
      <Root.Screen name="Crewline" component={CrewlineStack} />
    </Root.Navigator>
  </GalleryPage>
);

const Home = () => (
  <Layout>
    <CrewlineCard />
  </Layout>
);
