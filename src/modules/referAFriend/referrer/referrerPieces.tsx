/*
 * Holds the parts that the invitation page places around its list of people: the header, the card
 * offered while there are no contacts, the sheet that explains syncing, and the footer with the
 * terms. They keep no state and take what they show and do from props, strings, the config and the
 * platform. Card and sheet work as a pair through the page: the card's press opens the sheet, and
 * the sheet's press closes it and starts the sync.
 */
import type { Ref } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isAndroid } from '@/platform/os';
import './strings';

interface BankingReferAFriendHeaderProps {
  header: string;
  /**
   * Drawn only once the maximum is reached, though it must be passed either way.
   */
  subheader: string;
  isMaxRewardsReached: boolean;
  testID: string;
}

/** What there is to earn, or that all of it is earned. */
export const BankingReferAFriendHeader = (props: BankingReferAFriendHeaderProps) => (
  <Box alignItems="center" gap="s" paddingTop="s" paddingBottom="l" testID={props.testID}>
    <CircleWell size="huge" color="accentAExtraDark">
      <VANTUIcon name="GenericRewardsBadge" size="xl" color="accentA" />
    </CircleWell>
    <Text variant="title-xl-bold-corvel" textAlign="center" accessibilityRole="header">
      {props.header}
    </Text>
    {props.isMaxRewardsReached ? (
      <Text variant="title-s-regular" color="contentSecondary" textAlign="center">
        {props.subheader}
      </Text>
    ) : null}
  </Box>
);

interface BankingReferAFriendSyncCardProps {
  /**
   * On the invitation page this opens the explaining sheet; it doesn't start the sync itself.
   */
  onSyncPress: () => void;
  /**
   * The link inside adds to it: 'refer-a-friend-sync' gives 'refer-a-friend-sync-button'.
   */
  testID: string;
}

/** Stands where the contacts would be, until the app may read them. */
export const BankingReferAFriendSyncCard = (props: BankingReferAFriendSyncCardProps) => (
  <Card variant="flat" marginBottom="none" paddingVertical="m" gap="xs" testID={props.testID}>
    <Text variant="title-s-bold">{templateTs1('bankingReferAFriendSyncCardHeader')}</Text>
    <Text variant="title-xs-regular" color="contentSecondary">
      {templateTs1('bankingReferAFriendSyncCardSubheader')}
    </Text>
    <Link
      label={templateTs1('bankingReferAFriendSyncCardCTA')}
      onPress={props.onSyncPress}
      analytics={['BankingReferAFriendSyncCardButton']}
      testID={`${props.testID}-button`}
    />
  </Card>
);

/**
 * JSX drops the line break between a text and the link after it, so the gap between them is a
 * string of its own, here and in the footer. The last paragraph above the button appears on
 * Android alone.
 */
interface BankingReferAFriendContactsSheetProps {
  /**
   * The page opens and closes the sheet through this handle, so the sheet stays mounted and has no
   * prop for being visible.
   */
  actionSheetRef: Ref<SheetHandle>;
  /**
   * Runs when the sheet's button is pressed. Closing the sheet is up to the caller, as the button
   * does nothing else.
   */
  onCTAPress: () => void;
  /**
   * Base for the ids of the sheet, its privacy link and its button: 'x' gives 'x-privacy' and
   * 'x-button'.
   */
  testID: string;
}

/** Tells what happens to the contacts before the phone asks for them. */
export const BankingReferAFriendContactsSheet = (props: BankingReferAFriendContactsSheetProps) => (
  <ActionSheet
    actionSheetRef={props.actionSheetRef}
    enableDynamicSizing
    accessibilityLabel={templateTs1('bankingReferAFriendContactsSheetHeader')}
    analytics={['BankingReferAFriendContactsSheet']}
    testID={props.testID}
  >
    <Box alignItems="center" gap="m" paddingHorizontal="gutter" paddingBottom="l">
      <VANTUIcon name="GenericRewardsBadge" size="_interstitialIcon" color="accentA" />
      <Text variant="title-xl-bold-corvel" textAlign="center" accessibilityRole="header">
        {templateTs1('bankingReferAFriendContactsSheetHeader')}
      </Text>
      <Text variant="title-s-regular" color="contentSecondary" textAlign="center">
        {templateTs1('bankingReferAFriendContactsSheetSubheader')}
        {templateTs1('space')}
        <InlineLink
          color="contentSecondary"
          accessibilityRole="link"
          onPress={() => openUrlInBrowser(config.VANTU_PRIVACY_NOTICE)}
          testID={`${props.testID}-privacy`}
        >
          {templateTs1('bankingReferAFriendContactsSheetLink')}
        </InlineLink>
      </Text>
      {isAndroid() ? (
        <Text variant="title-xs-regular" color="contentTertiary" textAlign="center">
          {templateTs1('bankingReferAFriendContactsSheetAndroid')}
        </Text>
      ) : null}
      <Box alignSelf="stretch">
        <Button
          onPress={props.onCTAPress}
          analytics={['BankingReferAFriendContactsSheetSyncButton']}
          testID={`${props.testID}-button`}
        >
          {templateTs1('bankingReferAFriendContactsSheetButton')}
        </Button>
      </Box>
    </Box>
  </ActionSheet>
);

/** The conditions in one line. */
export const BankingReferAFriendFooter = ({ footerLink }: { footerLink: string }) => (
  <Text variant="title-xs-regular" color="contentSecondary" textAlign="center" marginVertical="l">
    {templateTs1('bankingReferAFriendFooter')}
    {templateTs1('space')}
    <InlineLink
      color="contentSecondary"
      accessibilityRole="link"
      onPress={() => openUrlInBrowser(footerLink)}
      testID="refer-a-friend-terms"
    >
      {templateTs1('bankingReferAFriendFooterTerms')}
    </InlineLink>
  </Text>
);
