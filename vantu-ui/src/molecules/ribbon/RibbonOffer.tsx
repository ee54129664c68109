import { Fragment } from 'react';
import { Box } from '../../atoms/Box';
import { Divider } from '../../atoms/Divider';
import { RibbonInfo, type RibbonInfoData, type RibbonLook } from './RibbonInfo';

interface RibbonOfferProps extends RibbonLook {
  RibbonInfoData: readonly RibbonInfoData[];
}

/** The figures of an offer side by side. */
export const RibbonOffer = ({
  RibbonInfoData: infos,
  variant,
  headerVariant,
}: RibbonOfferProps) => (
  <Box flexGrow={1} flexDirection="row" justifyContent="center">
    {infos.map((info, index) => (
      <Fragment key={[info.header, info.subHeader, info.tertiaryHeader].join('_')}>
        <RibbonInfo {...info} variant={variant} headerVariant={headerVariant ?? 'small'} />
        {index < infos.length - 1 ? (
          <Box justifyContent="center" marginHorizontal="xs">
            <Divider horizontal={false} length={36} color="gray400" />
          </Box>
        ) : null}
      </Fragment>
    ))}
  </Box>
);
