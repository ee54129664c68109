import { useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { useOpenLink } from '@/core/links/useOpenLink';
import { GallerySample } from '../GallerySample';

const OPEN = 'Open the link';

export function LinkOpener() {
  const [link, setLink] = useState('');
  const openLink = useOpenLink({ webviewTrackNamePrefix: 'Gallery' });
  return (
    <GallerySample label="A link">
      <TextInput label="Link" value={link} onChangeText={setLink} autoCapitalize="none" />
      <Button onPress={() => openLink(link)}>{OPEN}</Button>
    </GallerySample>
  );
}
