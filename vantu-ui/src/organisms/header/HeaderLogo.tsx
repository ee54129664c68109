import { Box } from '../../atoms/Box';
import { TamloLogo } from '../../atoms/TamloLogo';
import { VantuLogo } from '../../atoms/VantuLogo';

const LOGO = { color: 'contentPrimary', height: 18, testID: 'nav-header-vantu-logo' } as const;

export const HeaderLogo = ({ logo }: { logo?: string }) => (
  <Box marginLeft="s">
    {logo === 'vantu' ? <VantuLogo {...LOGO} /> : null}
    {logo === 'tamlo' ? (
      <>
        <Box height={7} />
        <TamloLogo {...LOGO} />
      </>
    ) : null}
  </Box>
);
