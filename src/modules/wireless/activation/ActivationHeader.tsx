import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';

interface Props {
  icon: IconName;
  title: string;
  subtitle?: string;
  testID: string;
}

export const ActivationHeader = ({ icon, title, subtitle, testID }: Props) => (
  <>
    <CircleWell
      size="huge"
      color="productWirelessExtraDark"
      marginTop="m"
      testID={`${testID}-icon-circle-well`}
    >
      <VANTUIcon name={icon} size="xxl" color="productWirelessPrimary" testID={`${testID}-icon`} />
    </CircleWell>
    <CopyHeader
      title={title}
      titleVariant="title-l-bold-corvel"
      subtitle={subtitle}
      subtitleColor="contentTertiary"
      testID={testID}
    />
  </>
);
