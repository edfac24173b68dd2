import { submitUnlessBusy } from '../feedback/submitUnlessBusy';

/**
 * Props for the last field of a form. Its return key submits the form, like the page's main button, once the form is
 * complete.
 */
export const submittedByReturn = (submit: () => void, isComplete: boolean) => ({
  returnKeyType: 'go' as const,
  onSubmitEditing: isComplete ? () => submitUnlessBusy(submit) : undefined,
});
