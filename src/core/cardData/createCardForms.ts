import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { standInUrl } from '@/core/settings/standInUrl';
import { submitCardData } from '@/platform/cardVault/submitCardData';
import { getAppVersionNumber } from '@/platform/device/getAppVersionNumber';
import type { CardForm, VGSCardForms, VgsSubmitResult } from './VGSContext';
import { routeIdOf } from './vgsService';

/** Card forms are loaded for one back end each, and are used up by a submission that it accepts. */
export function createCardForms(): VGSCardForms {
  let latest: CardForm | undefined;
  return {
    fields: {},
    loadForm(service, _formFields) {
      latest = { service, isUsedUp: false };
      return latest;
    },
    async submit(path, accessToken, body, own): Promise<VgsSubmitResult> {
      const form = own && !own.isUsedUp ? own : latest;
      // A screen never sends its fields with the form of another back end, loaded by a later screen.
      if (!form || form.isUsedUp || (own && own.service !== form.service)) {
        throw new Error('Submit was called before the form was loaded');
      }
      const { service } = form;
      const reply = await submitCardData(
        service,
        { accessToken, routeId: routeIdOf(service), path, body, appVersion: getAppVersionNumber() },
        standInUrl(STAND_IN_PATHS.CARD_VAULT),
      );
      const { code, requestId } = reply;
      if (reply.body) {
        form.isUsedUp = true;
        return { code, requestId, body: JSON.parse(reply.body) };
      }
      if (reply.error) return { code, requestId, error: JSON.parse(reply.error) };
      throw new Error('No VGS response body');
    },
  };
}
