import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { TamloLogo } from 'vantu-ui/atoms/logos';
import { Text } from 'vantu-ui/atoms/Text';
import { useGetLatestVersionFromStoreQuery } from '@/core/api/families/versionCheckerApi';
import { openStoreUpdate } from '@/core/device/appVersion';
import { isProd } from '@/core/settings/environment';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getAppVersionNumber } from '@/platform/device/getAppVersionNumber';
import { getPlatformName, isWeb } from '@/platform/os';
import './strings';

/** Ends the profile: whose app this is, and whether there is a newer one. */
export function VantuAppTrademark() {
  const [version] = useState(getAppVersionNumber);
  const { data, isLoading, isSuccess } = useGetLatestVersionFromStoreQuery(undefined, {
    skip: !isProd() || isWeb(),
  });
  const isLatest = isSuccess && !data.isUpdateAvailable;
  return (
    <Box alignItems="center" gap="s" marginVertical="l">
      <TamloLogo color="contentTertiary" height={30} />
      {isLoading || isWeb() ? null : (
        <>
          <Text variant="title-xs-regular" color="contentTertiary" testID="app-version">
            {isLatest
              ? templateTs1('profileAccountAppVersionDisclaimerLatest', { version })
              : templateTs1('profileAccountAppVersionDisclaimer', { version })}
          </Text>
          {data?.isUpdateAvailable ? (
            <Link
              label={templateTs1('profileAccountAppVersionDisclaimerUpdateAvailable')}
              onPress={openStoreUpdate}
              analytics={[
                'UpdateAvailable',
                {
                  Platform: getPlatformName(),
                  CurrentVersion: version,
                  LatestVersion: data.latestVersion,
                },
              ]}
              testID="app-update"
            />
          ) : null}
        </>
      )}
    </Box>
  );
}
