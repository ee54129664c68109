import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { ProfileIcon } from 'vantu-ui/atoms/ProfileIcon';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { BulletText } from 'vantu-ui/molecules/BulletText';
import { AppStoreBadge, MobileWallet, WalletMark } from 'vantu-ui/molecules/badges';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { RibbonOffer } from 'vantu-ui/molecules/RibbonOffer';
import { Row } from 'vantu-ui/molecules/Row';
import { SectionTitle, SectionTitleRightLabel } from 'vantu-ui/molecules/SectionTitle';
import { Task, TaskCarouselCell } from 'vantu-ui/molecules/Task';
import { StaticList } from 'vantu-ui/templates/StaticList';
import { GallerySample } from './GallerySample';

const OFFER = [
  { header: '3%', subHeader: 'GROCERIES', tertiaryHeader: 'cash back' },
  { header: '2%', subHeader: 'FUEL', tertiaryHeader: 'cash back' },
  { subHeader: 'TRAVEL', tertiaryHeader: 'soon' },
] as const;

const SIZES = ['xxlarge', 'xlarge', 'large', 'big', 'small', 'tiny'] as const;

export function GalleryTasks() {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses((count) => count + 1);
  return (
    <>
      <Text testID="presses">{`Pressed: ${presses}`}</Text>
      <GallerySample label="Tasks">
        <Task
          testID="task"
          header="Verify your identity"
          subHeader="It takes two minutes"
          onPress={press}
          analytics={['GalleryTask']}
        />
        <Task
          header="A task whose header is longer than one line of the card"
          subHeader="And so is the line under it, which wraps as well when asked to"
          product="Loans"
          height="wrap"
          multilinePrimaryLabel
          multilineSecondaryLabel
          onPress={press}
        />
        <TaskCarouselCell
          header="Redeem points"
          subheader="You have 1,200"
          product="Points"
          onPress={press}
          leftIcon={
            <CircleWell color="productPointsDark">
              <VANTUIcon name="GenericPlay" size="l" color="productPointsExtraLight" />
            </CircleWell>
          }
        />
      </GallerySample>
      <GallerySample label="Ribbons">
        <RibbonOffer RibbonInfoData={OFFER} variant="headerOnTop" headerVariant="large" />
        <RibbonOffer RibbonInfoData={OFFER} variant="headerOnBottom" />
        <RibbonOffer
          RibbonInfoData={[{ headerIcon: 'GenericCheckCircle', header: '5x', subHeader: 'POINTS' }]}
          headerVariant="large"
        />
      </GallerySample>
      <GallerySample label="Section titles">
        {SIZES.map((size) => (
          <SectionTitle
            key={size}
            size={size}
            title={`Title, ${size}`}
            subtitle="With a subtitle"
            link="See all"
            onPress={press}
          />
        ))}
        <SectionTitle
          title="Goals"
          rightNode={<SectionTitleRightLabel label="$250.00" product="Savings" />}
        />
        <SectionTitle skeleton title="Goals" subtitle="Loading" size="xlarge" />
      </GallerySample>
      <GallerySample label="Bullets and profile icons">
        <BulletText text="Cut your old card through its chip before you throw it away." />
        <BulletText text="Your new card arrives within seven days." />
        <Box flexDirection="row">
          <ProfileIcon icon="GenericChecking" />
          <ProfileIcon icon="GenericCheckCircle" iconColor="productCreditCardPrimary" />
        </Box>
      </GallerySample>
      <GallerySample label="Static list">
        <StaticList
          title="Review"
          items={['Amount', 'Fee']}
          renderItem={({ item }) => <Row label={item} value="$5.00" />}
          itemSeparatorComponent={<Divider />}
          cardBorderWidth={1}
        />
      </GallerySample>
      <GallerySample label="Badges">
        <MobileWallet onPress={press} testID="wallet" />
        <WalletMark />
        <AppStoreBadge
          appleStoreLink="https://app-store.example/tamlo"
          googleStoreLink="https://play-store.example/tamlo"
          testID="badge"
        />
      </GallerySample>
    </>
  );
}
