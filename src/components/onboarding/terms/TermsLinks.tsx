import { Text } from 'vantu-ui/atoms/Text';
import type { TermsDocument } from '@/core/products/termsAndConditions';
import { E_SIGN_AGREEMENT_KEY } from '@/core/products/termsAndConditions';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TermsLink } from './TermsText';
import './strings';

/**
 * Every document as a link, in one sentence. The consent to electronic documents comes first, as the
 * others are read by its leave.
 */
export function TermsLinks({ documents }: { documents: TermsDocument[] }) {
  const eSign = documents.find(({ name }) => name === E_SIGN_AGREEMENT_KEY);
  const others = documents.filter((document) => document !== eSign);
  const ordered = eSign ? [eSign, ...others] : others;
  return ordered.map(({ name, version, display_name, path }, index, { length }) => (
    <Text key={`${name} ${version}`} color="contentTertiary">
      {separatorBefore(index, length)}
      <TermsLink label={display_name} url={path} testID={`terms-and-conditions-${display_name}`} />
      {index === length - 1 ? '.' : ''}
    </Text>
  ));
}

function separatorBefore(index: number, length: number) {
  if (index === 0) return '';
  if (index < length - 1) return ', ';
  const and = templateTs1('onboardingReviewTermsMiddleAndThe');
  return length > 2 ? `,${and}` : and;
}
