import {
  InformationWithFooterTemplate,
  type InformationWithFooterTemplateProps,
} from 'vantu-ui/templates/InformationWithFooterTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';

type ApplicationNotApprovedPageProps = Omit<
  InformationWithFooterTemplateProps,
  'buttonText' | 'buttonOnPress'
> & {
  /** "Done" when absent. */
  customActionText?: string;
  /** Leaves the onboarding when absent. */
  customActionOnPress?: () => void;
};

/** Tells that an application wasn't approved, and leads out of it. */
export function ApplicationNotApprovedPageTemplate(props: ApplicationNotApprovedPageProps) {
  const { customActionText, customActionOnPress, ...page } = props;
  const { exitOnboarding } = useExitOnboarding();
  return (
    <InformationWithFooterTemplate
      {...page}
      buttonText={customActionText ?? templateTs1('done')}
      buttonOnPress={customActionOnPress ?? (() => exitOnboarding())}
    />
  );
}
