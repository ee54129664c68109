import { type ReactNode, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { BigCell, SmallCell, XSmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { LeftCheckmarkCell, RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';
import { EyebrowCell } from 'vantu-ui/molecules/cells/EyebrowCell';
import { CellHighlight } from 'vantu-ui/molecules/cells/Highlight';
import { IconCell } from 'vantu-ui/molecules/cells/IconCell';
import { InputCell } from 'vantu-ui/molecules/cells/InputCell';
import { LinkCell } from 'vantu-ui/molecules/cells/LinkCell';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { GallerySample } from './GallerySample';

const RATE = '4.2% APY';
const LONG_NAME = 'Maximiliana Konstantinopolitanska-Featherstonehaugh';

const icon = <VANTUIcon name="GenericChecking" size="sxl" />;

export function GalleryCells() {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses((count) => count + 1);
  return (
    <>
      <Text testID="presses">{`Pressed: ${presses}`}</Text>
      <Group label="Small">
        <SmallCell
          testID="small"
          onPress={press}
          borderBottom
          LeftmostColumn={icon}
          leftColumnPrimaryLabel="Everyday checking"
          leftColumnSecondaryLabel="Ends in 4821"
          rightColumnPrimaryLabel="$1,204.18"
        />
        <SmallCell
          onPress={press}
          borderBottom
          LeftmostColumn={icon}
          leftColumnPrimaryLabel={LONG_NAME}
          leftColumnSecondaryLabel={`${LONG_NAME} and everybody else in the house`}
          rightColumnPrimaryLabel="$123,456,789.10"
        />
        <SmallCell
          onPress={press}
          borderBottom
          multilinePrimaryLabel
          multilineSecondaryLabel
          leftColumnPrimaryLabel={`Pay ${LONG_NAME}`}
          leftColumnSecondaryLabel="Arrives on Monday, unless your bank asks us to check who you are first"
        />
        <SmallCell
          disabled
          onPress={press}
          borderBottom
          leftColumnPrimaryLabel="Not available"
          leftColumnSecondaryLabel="Disabled"
        />
        <SmallCell
          italicized
          chevron={false}
          leftColumnPrimaryLabel="Coffee"
          leftColumnSecondaryLabel="Pending"
          rightColumnPrimaryLabel="$4.50"
        />
      </Group>
      <Group label="Small, loading: without and with labels">
        <SmallCell skeleton testID="loading" />
        <SmallCell
          skeleton
          LeftmostColumn={icon}
          leftColumnPrimaryLabel="Everyday checking"
          rightColumnPrimaryLabel="$1,204.18"
        />
      </Group>
      <Group label="Extra small">
        <XSmallCell onPress={press} leftColumnPrimaryLabel="Statements" />
      </Group>
      <Group label="Big">
        <BigCell
          onPress={press}
          borderBottom
          chevron={false}
          LeftmostColumn={icon}
          leftColumnPrimaryLabel="Corner Grocery"
          leftColumnSecondaryLabel="Today"
          rightColumnPrimaryLabel="-$82.15"
        />
        <BigCell
          chevron={false}
          allowAlignItems
          alignItems="center"
          LeftmostColumn={icon}
          leftColumnPrimaryLabel="Index fund"
          leftColumnSecondaryLabel={{ text: '12.5 shares', color: 'productInvestPrimary' } as const}
          rightColumnPrimaryLabel="$2,310.00"
          rightColumnSecondaryLabel="+1.2%"
        />
      </Group>
      <Group label="Details">
        <DetailsCell
          testID="details"
          onPress={press}
          chevron={false}
          borderBottom
          linkLabel="Edit"
          leftColumnPrimaryLabel="Email"
          leftColumnSecondaryLabel="carlos.delgado@example.com"
        />
        <DetailsCell
          testID="details-link-only"
          onPress={press}
          pressableArea="link"
          chevron={false}
          borderBottom
          linkLabel="Edit"
          leftColumnPrimaryLabel="Phone"
          leftColumnSecondaryLabel="(212) 555-0101"
          bold
        />
        <DetailsCell
          chevron={false}
          disabled
          onPress={press}
          linkLabel="Edit"
          leftColumnPrimaryLabel="Date of birth"
          leftColumnSecondaryLabel="March 4, 1990"
        />
      </Group>
      <Choices />
      <Group label="Input">
        <InputCell
          onPress={press}
          borderBottom
          testID="input"
          leftColumnPrimaryLabel="Home address"
        />
        <InputCell
          onPress={press}
          borderBottom
          leftColumnPrimaryLabel="Home address"
          leftColumnSecondaryLabel="1200 North Lake Shore Drive, Apartment 2704"
          leftColumnTertiaryLabel="Chicago, IL 60610"
        />
        <InputCell disabled leftColumnPrimaryLabel="Mailing address" />
      </Group>
      <Group label="Link, eyebrow, icon and highlight">
        <LinkCell testID="link" onPress={press} borderBottom leftColumnPrimaryLabel="Add a bank" />
        <EyebrowCell
          borderBottom
          eyebrowLabel="Next payment"
          leftColumnPrimaryLabel="$125.00"
          leftColumnSecondaryLabel="Due on October 12"
        />
        <IconCell
          testID="icon"
          onPress={press}
          iconName="GenericChecking"
          leftColumnPrimaryLabel="Copy account number"
          leftColumnSecondaryLabel="•••• 4821"
        />
        <SmallCell
          chevron={false}
          leftColumnPrimaryLabel="Savings"
          LeftColumnSecondary={<CellHighlight>{RATE}</CellHighlight>}
        />
      </Group>
    </>
  );
}

const Group = ({ label, children }: { label: string; children: ReactNode }) => (
  <GallerySample label={label}>
    <Box backgroundColor="backgroundSecondary" borderRadius={16} paddingHorizontal="s">
      {children}
    </Box>
  </GallerySample>
);

function Choices() {
  const [account, setAccount] = useState('Checking');
  const [isAgreed, setIsAgreed] = useState(false);
  const [isOn, setIsOn] = useState(true);
  const [changes, setChanges] = useState(0);
  const change = (apply: () => void) => {
    setChanges((count) => count + 1);
    apply();
  };
  return (
    <>
      <Text testID="changes">{`Changed: ${changes}`}</Text>
      <Group label="Choices">
        {['Checking', 'Savings'].map((name) => (
          <RightCheckmarkCell
            key={name}
            testID={name}
            borderBottom
            selected={account === name}
            onChange={() => change(() => setAccount(name))}
            analytics={['GalleryAccount']}
            leftColumnPrimaryLabel={name}
            leftColumnSecondaryLabel="$1,204.18"
          />
        ))}
        <RightCheckmarkCell
          selected={false}
          disabled
          analytics={['GalleryAccount']}
          leftColumnPrimaryLabel="Closed account"
        />
      </Group>
      <Group label="Consent and switch">
        <LeftCheckmarkCell
          testID="consent"
          accessibilityRole="checkbox"
          borderBottom
          selected={isAgreed}
          onChange={(value) => change(() => setIsAgreed(value))}
          analytics={['GalleryConsent']}
          multilinePrimaryLabel
          leftColumnPrimaryLabel="I have read the terms and agree that statements come to me by email"
        />
        <SwitchCell
          testID="alerts"
          borderBottom
          value={isOn}
          onValueChange={(value) => change(() => setIsOn(value))}
          leftColumnPrimaryLabel="Payment alerts"
          leftColumnSecondaryLabel="Tell me when money moves"
        />
        <SwitchCell value={!isOn} disabled leftColumnPrimaryLabel="Not available" />
        <SwitchCell value={false} skeleton leftColumnPrimaryLabel="Loading" />
      </Group>
    </>
  );
}
