import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { WebViewLoadingPlaceholder } from 'vantu-ui/atoms/WebViewLoadingPlaceholder';
import { Button } from 'vantu-ui/molecules/button/Button';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { NavigationHeader } from 'vantu-ui/organisms/header/NavigationHeader';
import { Modal } from 'vantu-ui/overlay/Modal';
import { renderPageFailed } from '@/core/layout/renderPageFailed';
import { WebPage } from '@/platform/webPage/WebPage';

const TEST_ID = 'test-emedded-web-app';

/** Loads any address as the app shows the pages of others, for web apps that are to run in it. */
export function GalleryEmbeddedWebApp() {
  const [typed, setTyped] = useState('');
  const [url, setUrl] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  return (
    <Box gap="m" testID={TEST_ID}>
      <TextInput
        label="URL"
        value={typed}
        onChangeText={setTyped}
        autoCorrect={false}
        autoCapitalize="none"
        testID={`${TEST_ID}-address-bar`}
      />
      <Button
        disabled={isLoading}
        onPress={() => {
          setUrl(typed);
          setIsOpen(true);
        }}
        analytics={['TestEmbeddedWebAppLoadButton']}
        testID={`${TEST_ID}-address-bar-load-button`}
      >
        Load
      </Button>
      <Divider />
      <Modal
        visible={isOpen}
        variant="transparent"
        presentationType="SLIDE"
        testID={`${TEST_ID}-modal`}
      >
        <Box flex={1} backgroundColor="backgroundPrimary">
          <NavigationHeader
            title="Embedded App Tester"
            canGoBack
            goBack={() => {
              setIsOpen(false);
              setIsLoading(false);
            }}
          />
          {url ? (
            <WebPage
              url={url}
              onLoadingChange={setIsLoading}
              renderLoading={WebViewLoadingPlaceholder}
              renderError={renderPageFailed}
              testID={`${TEST_ID}-page`}
            />
          ) : null}
        </Box>
      </Modal>
    </Box>
  );
}
