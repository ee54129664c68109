/*
 * Lists the checking account's settings in titled sections, each a card with its own menu, below a
 * card that stands apart. useSettingsMenu decides which sections and items there are, and
 * LoadedSettings holds them back until their state is known.
 */
import { Fragment } from 'react';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ProfileMenu } from '@/components/ProfileMenu';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { LoadedSettings } from '../LoadedSettings';
import { BankingSettingVantuCashPlusCard } from './BankingSettingVantuCashPlusCard';
import { useSettingsMenu } from './useSettingsMenu';

/** What the customer can set about their checking account, and how it stands. */
export function AccountScreen() {
  const sections = useSettingsMenu();
  useScreenFocusTimer('BankingSettingsMenu');
  // Items are copied to get the icon colour of this product, so the menu's own objects stay
  // unchanged. Each section's key also goes into the test id of its title.
  return (
    <ScrollLayout testID="banking-settings">
      <LoadedSettings testID="banking-settings">
        <BankingSettingVantuCashPlusCard />
        {sections.map(({ key, title, items }) => (
          <Fragment key={key}>
            <SectionTitle size="tiny" title={title} testID={`banking-settings-${key}`} />
            <Card>
              <ProfileMenu
                menuItems={items.map((item) => ({ ...item, iconColor: 'productCashPrimary' }))}
              />
            </Card>
          </Fragment>
        ))}
      </LoadedSettings>
    </ScrollLayout>
  );
}
