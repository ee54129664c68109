import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { type CardForm, VGSContext } from './VGSContext';
import { ALL_FORM_FIELDS, type VgsFormField, type VgsService } from './vgsService';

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
