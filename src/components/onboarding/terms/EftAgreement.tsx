import { templateTs1 } from '@/core/strings/templateTs1';
import { TermsLink, TermsText } from './TermsText';
import './strings';

/** A text that ends in a link: "Read the [agreement](https://…)". */
const WITH_LINK = /^([^[]*)(?:\[([^\]]*)\])?(?:[^(]*\(([^)]*)\))?/;

/** How money is moved by electronic transfers, in the partner bank's own words. */
export function EftAgreement({ agreementText }: { agreementText: string }) {
  const [, lead, label = '', url = ''] = WITH_LINK.exec(agreementText) ?? [];
  return (
    <TermsText>
      {lead}
      {label ? (
        <TermsLink label={label} url={url} testID="terms-and-conditions-eft-agreement" />
      ) : null}
      {templateTs1('periodText')}
    </TermsText>
  );
}
