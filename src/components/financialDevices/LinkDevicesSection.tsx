/*
 * Lists the ways to add an account, in the order the parent gives. Each kind is looked up in a
 * table for its title, icon and id, and a press hands the kind back to the parent, which decides
 * what happens next. The bare import of the strings is there for its effect: without it, this
 * module wouldn't make sure that the titles are loaded.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectFinancialDevicesProductConfiguration } from '@/domain/financialDevices/financialDevicesSlice';
import './strings';

/** Signing in to the bank, or entering the numbers of the account. */
export type LinkKind = 'PLAID' | 'EXTERNAL';

/**
 * Typed by LinkKind, so a new kind doesn't compile until it has a row here. Titles are kept as
 * keys and turned into text on render.
 */
const ROWS: Record<LinkKind, { titleKey: string; icon: IconName; testID: string }> = {
  PLAID: {
    titleKey: 'financialDeviceLinkBankAccount',
    icon: 'CashControlLinkedAccount',
    testID: 'select-financial-devices-link-bank-plaid',
  },
  EXTERNAL: {
    titleKey: 'financialDeviceLinkBankManually',
    icon: 'GenericEndorse',
    testID: 'select-financial-devices-link-bank-manually',
  },
};

interface LinkDevicesSectionProps {
  /**
   * A kind must not appear twice, since it's the React key of its row. An empty list leaves an
   * empty box.
   */
  linkDevicesToShow: LinkKind[];
  onLinkDevicePress: (kind: LinkKind) => void;
  /**
   * Adds a second line to the row of this kind; a kind that isn't shown marks nothing.
   */
  recommendedLinkDevice?: LinkKind;
}

/** The ways to an account that isn't in the list yet. */
export function LinkDevicesSection(props: LinkDevicesSectionProps) {
  const { linkDevicesToShow, onLinkDevicePress, recommendedLinkDevice } = props;
  const { productColor = 'contentPrimary' } = useAppSelector(
    selectFinancialDevicesProductConfiguration,
  );
  return (
    <Box testID="select-financial-devices-link-section">
      {linkDevicesToShow.map((kind, index) => {
        const { titleKey, icon, testID } = ROWS[kind];
        // The border separates rows, so the last has none: of two rows, index 0 is below 1 and
        // gets it, index 1 doesn't.
        return (
          <SmallCell
            key={kind}
            LeftmostColumn={
              <VANTUIcon name={icon} size="sxl" color={productColor} testID={`${testID}-icon`} />
            }
            leftColumnPrimaryLabel={templateTs1(titleKey)}
            leftColumnSecondaryLabel={
              kind === recommendedLinkDevice ? templateTs1('recommended') : undefined
            }
            multilinePrimaryLabel
            borderBottom={index < linkDevicesToShow.length - 1}
            onPress={() => onLinkDevicePress(kind)}
            testID={`${testID}-cell`}
          />
        );
      })}
    </Box>
  );
}
