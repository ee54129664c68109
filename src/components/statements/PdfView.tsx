import { useState } from 'react';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { useLoader } from '@/core/loader/useLoader';
import { PdfViewer } from '@/platform/pdf/PdfViewer';

type PdfViewProps = Pick<BoxProps, 'flex' | 'height' | 'testID'> & {
  /** Absent while the document is still being fetched. */
  link?: string;
  label: string;
  onError: (error: unknown) => void;
};

/** A document to read. The loader stays until it shows, or can't be shown. */
export function PdfView({ link, label, onError, ...box }: PdfViewProps) {
  const [endedLink, setEndedLink] = useState<string>();
  useLoader({ isLoading: !link || endedLink !== link, variant: 'opaque' });
  return (
    <Box {...box}>
      {link ? (
        <PdfViewer
          url={link}
          label={label}
          onLoad={() => setEndedLink(link)}
          onError={(error) => {
            setEndedLink(link);
            onError(error);
          }}
        />
      ) : null}
    </Box>
  );
}
