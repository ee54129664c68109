import { answerBack } from 'vantu-ui/overlay/browserSteps';
import { type PartnerPage, partnerPageUrl } from './PartnerPage';

/** Gives what the page reports at its end, or nothing when the customer closed it. */
export async function showPartnerPage(page: PartnerPage): Promise<string | null> {
  const frame = document.createElement('iframe');
  frame.src = partnerPageUrl(page);
  frame.title = page.title;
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
    const finish = (outcome: string | null) => {
      window.removeEventListener('message', receive);
      letBackThrough();
      dialog.close();
      dialog.remove();
      resolve(outcome);
    };
    const receive = ({ source, origin, data }: MessageEvent) => {
      if (source === frame.contentWindow && origin === new URL(page.url).origin) finish(data);
    };
    window.addEventListener('message', receive);
    dialog.addEventListener('cancel', () => finish(null));
    // The page beneath would go back instead.
    const letBackThrough = answerBack(() => finish(null));
  });
}
