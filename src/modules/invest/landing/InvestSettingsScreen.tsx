/*
 * Lists the settings of investing as cards of tappable rows. The rows are plain data: an outer
 * array of groups becomes the cards, and the items of a group become the cells. Some rows open
 * screens through the navigation passed in, others go through the parent navigator to the profile.
 * A new row therefore needs just an entry in the data, a string and a target.
 */
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { InvestNavigation } from '../routes';
import './strings';

/**
 * The event does four jobs: analytics name, test ID, React key of the row and, for the first item,
 * key of its card. It has to be unique across the groups.
 */
type Item = { text: string; icon: IconName; event: string; open: () => void };

/** What belongs to no share alone. */
export function InvestSettingsScreen({ navigation }: { navigation: InvestNavigation }) {
  // Profile screens are reached through the parent navigator, with the target passed as a nested
  // screen. Without a parent the optional call does nothing. The union lets the compiler reject
  // other screen names.
  const openProfile = (screen: 'StatementsInvest' | 'InvestTaxDocuments' | 'EditEmployerAddress') =>
    navigation.getParent()?.navigate('Profile', { screen });
  // The order here is the order on the screen. The list is built anew on each render, since its
  // handlers close over the navigation.
  const groups: Item[][] = [
    [
      {
        text: templateTs1('investSettingsRecurring'),
        icon: 'MoneyMovementRecurring',
        event: 'InvestSettingsRecurringInvestments',
        open: () => navigation.navigate('RecurringInvestments'),
      },
      {
        text: templateTs1('investSettingsStatements'),
        icon: 'AccountStatements',
        event: 'InvestSettingsStatements',
        open: () => openProfile('StatementsInvest'),
      },
      {
        text: templateTs1('investSettingsTaxDocuments'),
        icon: 'AccountTerms',
        event: 'InvestSettingsTaxDocuments',
        open: () => openProfile('InvestTaxDocuments'),
      },
      {
        text: templateTs1('investSettingsPeople'),
        icon: 'GenericHeartStroke',
        event: 'InvestSettingsBeneficiaries',
        open: () => navigation.navigate('InvestBeneficiariesAndTrustedContact'),
      },
    ],
    [
      {
        text: templateTs1('investSettingsEmail'),
        icon: 'AccountProfile',
        event: 'InvestSettingsEmail',
        open: () => navigation.navigate('InvestEmailUpdate'),
      },
      {
        text: templateTs1('investSettingsAddress'),
        icon: 'GoalsHome',
        event: 'InvestSettingsAddress',
        open: () => navigation.navigate('InvestConfirmAddress'),
      },
      {
        text: templateTs1('investSettingsEmployer'),
        icon: 'GenericBuildingAndManufacturing',
        event: 'InvestSettingsEmployerAddress',
        open: () => openProfile('EditEmployerAddress'),
      },
    ],
  ];
  // The line under a row is left out for the last one: in a group of four, indexes 0 to 2 have it
  // and 3 doesn't.
  return (
    <ScrollLayout testID="invest-settings-screen">
      <Spacer vertical="m" />
      {groups.map((items) => (
        <Card key={items[0]?.event}>
          {items.map(({ text, icon, event, open }, index) => (
            <SmallCell
              key={event}
              LeftmostColumn={<VANTUIcon name={icon} color="productInvestPrimary" />}
              leftColumnPrimaryLabel={text}
              multilinePrimaryLabel
              borderBottom={index < items.length - 1}
              onPress={open}
              analytics={[event]}
              testID={event}
            />
          ))}
        </Card>
      ))}
    </ScrollLayout>
  );
}
