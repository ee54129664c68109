import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { playedPartnerUrl } from '@/core/settings/environment';
import { ONE_MIN_IN_MS } from '@/core/time/timeConstants';
import { submitCardData } from '@/platform/cardVault/submitCardData';
import { getAppVersionNumber } from '@/platform/device/getAppVersionNumber';
import { inTime } from '@/platform/inTime';
import { ALL_FORM_FIELDS, routeIdOf, type VgsFormField, type VgsService } from './vgsService';

/** A form that a screen has loaded. */
type CardForm = { readonly service: VgsService; isUsedUp: boolean };

type VgsSubmitResult = {
  /** The reply's status. */
  code: number;
  requestId: string;
  /** What the back end answered. */
  body?: unknown;
  /** What it answered when it refused. */
  error?: { type?: string; displayTitle?: string; displayText?: string };
};

type VGSCardForms = {
  /** The states of fields reach screens through the fields themselves. */
  fields: Record<string, never>;
  loadForm: (service: VgsService, formFields: VgsFormField[]) => CardForm;
  /** Without a form of the screen's own it takes the one loaded last. */
  submit: (
    path: string,
    accessToken: string,
    body: object,
    own?: CardForm,
  ) => Promise<VgsSubmitResult>;
};

function refuse(): never {
  throw new Error('Card data is only taken within the VGSProvider');
}

export const VGSContext = createContext<VGSCardForms>({
  fields: {},
  loadForm: refuse,
  submit: async () => refuse(),
});

/** Stands above every screen that takes card data. */
export function VGSProvider({ children }: PropsWithChildren) {
  const [forms] = useState(createCardForms);
  return <VGSContext value={forms}>{children}</VGSContext>;
}

/** Card forms are loaded for one back end each, and are used up by a submission that it accepts. */
function createCardForms(): VGSCardForms {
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
      const submission = submitCardData(
        service,
        { accessToken, routeId: routeIdOf(service), path, body, appVersion: getAppVersionNumber() },
        playedPartnerUrl(STAND_IN_PATHS.CARD_VAULT),
      );
      const reply = await inTime(submission, ONE_MIN_IN_MS);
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

type Options = {
  service: VgsService;
  /** Loads the form when the screen appears. */
  autoInit?: boolean;
  formFields?: VgsFormField[];
};

/** Sends what is typed into a screen's card fields. The app itself never sees it. */
export function useVgsSubmitData(options: Options) {
  const { service, autoInit = true, formFields = ALL_FORM_FIELDS } = options;
  const { fields, loadForm, submit } = useContext(VGSContext);
  const form = useRef<CardForm>(undefined);
  const load = useEffectEvent(() => {
    if (autoInit) form.current ??= loadForm(service, formFields);
  });
  useEffect(() => load(), []);
  return {
    fields,
    submit: (path: string, accessToken: string, body: object) =>
      submit(path, accessToken, body, form.current),
  };
}
