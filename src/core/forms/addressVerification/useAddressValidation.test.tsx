/*
 * Runs the home and mailing validation hooks in a rendered component and checks which dialog the
 * customer sees and what its buttons do. Flow calls the chosen hook with a stubbed request and
 * renders the modal it returns; check then starts a validation and waits for its outcome. The last
 * table tests getVisibleAddressModal directly, without rendering.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import type { AddressVerificationResponse } from '@/core/profile/endpoints';
import {
  type AddressModalSettings,
  getVisibleAddressModal,
  STATES_WITH_MODAL,
} from './AddressValidationModalCollection';
import type { AddressErrors } from './addressValidationConfig';
import {
  type AddressValidation,
  useDefaultHomeAddressValidation,
  useDefaultMailingAddressValidation,
  type ValidationModalProps,
} from './useAddressValidation';

const address = {
  address1: '1 Main St',
  city: 'Rogers',
  state: 'AR',
  postal_code: '72756',
  country_code: 'USA',
};
const good: AddressVerificationResponse = {
  is_success: true,
  is_deliverable: true,
  is_po_box: false,
  is_commercial: false,
  is_private_mailbox: false,
  is_cmra: false,
  suggested_address: address,
};

/**
 * Lets a test row pick its hook by name, which also keeps the row printable.
 */
const HOOKS = { useDefaultHomeAddressValidation, useDefaultMailingAddressValidation };
type Props = {
  hook: keyof typeof HOOKS;
  response: Partial<AddressVerificationResponse>;
  modal?: ValidationModalProps;
};
/**
 * Rewritten on every render of Flow, so tests must read it afresh to see the current state.
 */
let validation: AddressValidation;

function Flow({ hook, response, modal }: Props) {
  validation = HOOKS[hook]({ request: async () => ({ ...good, ...response }) });
  const [, { AddressValidationModal }] = validation;
  return <AddressValidationModal {...modal} />;
}

const check = async (props: Props) => {
  const view = await renderInKit(<Flow {...props} />);
  // act lets the state updates settle before the assertions. A rejection becomes the error's name,
  // so result is either the verified outcome or a string.
  const result = await act(() => validation[0]({ address }).catch((error: Error) => error.name));
  return { ...view, result };
};
/**
 * The query variant returns null for a missing button, where getByRole would throw.
 */
const button = (name: string) => screen.queryByRole('button', { name });

// The last row fails two conditions at once: mailing accepts the PO box, so the undeliverable text
// is the one expected.
test.each<[string, Props]>([
  ['This is a PO box', { hook: 'useDefaultHomeAddressValidation', response: { is_po_box: true } }],
  [
    'We couldn’t confirm this address',
    { hook: 'useDefaultHomeAddressValidation', response: { suggested_address: undefined } },
  ],
  [
    'Mail wouldn’t reach you there. Check the address for typos, or enter another one.',
    {
      hook: 'useDefaultMailingAddressValidation',
      response: { is_po_box: true, is_deliverable: false },
    },
  ],
])('"%s" leaves only the way back to the address', async (text, props) => {
  const onContinue = jest.fn();
  const { result } = await check({ ...props, modal: { onContinue } });
  expect(result).toBe('InvalidAddressError');
  expect(screen.getByText(text)).toBeTruthy();
  expect(button('Use this address')).toBeNull();
  // Going back must close the dialog without counting as consent to continue.
  await fireEvent.press(screen.getByRole('button', { name: 'Edit address' }));
  expect(screen.queryByText(text)).toBeNull();
  expect(onContinue).not.toHaveBeenCalled();
});

test('mail may go to a PO box', async () => {
  const { result } = await check({
    hook: 'useDefaultMailingAddressValidation',
    response: { is_po_box: true },
  });
  // toMatchObject tolerates extra fields, such as an address2 that was filled in.
  expect(result).toMatchObject({ verifiedAddress: address });
});

test('where a flow only warns, the address can be kept; the dialog is gone by then', async () => {
  const seen: unknown[] = [];
  const { events } = await check({
    hook: 'useDefaultHomeAddressValidation',
    response: { is_commercial: true },
    modal: {
      overrides: { COMMERCIAL: { isBlocking: false, warningTitle: 'Do you live there?' } },
      // Reads the state at the moment of the press. The expected single true shows that the
      // failure is still recorded although the dialog closes, and that the callback ran once.
      onContinue: () => seen.push(validation[1].state.errors.COMMERCIAL),
    },
  });
  expect(screen.getByText('Do you live there?')).toBeTruthy();
  await fireEvent.press(screen.getByRole('button', { name: 'Use this address' }));
  expect(screen.queryByText('Do you live there?')).toBeNull();
  expect(seen).toEqual([true]);
  expect(events.map(([name]) => name)).toContain(
    'AddressValidationWarningModal-CommercialAddress-UseThisAddressButton: Clicked',
  );
});

// STANDARDIZED has no dialog and a false entry is no failure, so the first row shows nothing.
// Where COMMERCIAL only warns, the blocking SUGGESTED_ADDRESS_VALIDATION goes first despite its
// later place in the list. When both failures warn, list order decides, so COMMERCIAL beats
// MILITARY whatever the order of the errors.
test.each<[string | undefined, AddressErrors, string[]]>([
  [undefined, { STANDARDIZED: true, PO_BOX: false }, []],
  ['CMRA', { PRIVATE_PO_BOX: true, CMRA: true }, []],
  [
    'SUGGESTED_ADDRESS_VALIDATION',
    { COMMERCIAL: true, SUGGESTED_ADDRESS_VALIDATION: true },
    ['COMMERCIAL'],
  ],
  ['COMMERCIAL', { MILITARY: true, COMMERCIAL: true }, ['COMMERCIAL', 'MILITARY']],
])('%s is what shows for %j, of which %j only warn', (shown, errors, warnings) => {
  // Every dialog blocks unless the row names it as a warning.
  const settings = Object.fromEntries(
    STATES_WITH_MODAL.map((state) => [state, { isBlocking: !warnings.includes(state) }]),
  ) as AddressModalSettings;
  expect(getVisibleAddressModal(settings, errors)).toBe(shown);
});
