import { type Inquiry, type InquiryOutcome, NO_SERVICE } from './InquiryOutcome';
import { readOutcome, standInPageUrl } from './standInPage';

/** There is no such software for browsers here: only the stand-in plays it, in a frame. */
export async function resumeInquiry(
  inquiry: Inquiry,
  standInAddress?: string,
): Promise<InquiryOutcome> {
  return standInAddress ? showInFrame(standInPageUrl(standInAddress, inquiry)) : NO_SERVICE;
}

function showInFrame(url: string): Promise<InquiryOutcome> {
  const frame = document.createElement('iframe');
  frame.src = url;
  frame.title = 'Identity check';
  frame.style.cssText = 'display: block; width: 100%; height: 100%; border: 0';
  // Lies above everything else on the page, whose controls rest meanwhile.
  const dialog = document.createElement('dialog');
  dialog.ariaLabel = frame.title;
  dialog.style.cssText =
    'width: 100%; height: 100%; max-width: none; max-height: none; padding: 0; border: 0';
  dialog.append(frame);
  document.body.append(dialog);
  dialog.showModal();
  frame.focus();

  return new Promise((resolve) => {
    const finish = (outcome: InquiryOutcome) => {
      window.removeEventListener('message', receive);
      dialog.close();
      dialog.remove();
      resolve(outcome);
    };
    const receive = ({ source, data }: MessageEvent) => {
      if (source === frame.contentWindow) finish(readOutcome(data));
    };
    window.addEventListener('message', receive);
    dialog.addEventListener('cancel', () => finish({ type: 'cancelled' }));
  });
}
