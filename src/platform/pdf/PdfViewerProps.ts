export interface PdfViewerProps {
  url: string;
  /** What the document is, for those who listen to it. */
  label: string;
  onLoad: () => void;
  onError: (error: unknown) => void;
}
