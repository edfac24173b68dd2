import { submitUnlessBusy } from '../feedback/submitUnlessBusy';

/** The return key of a form's last field does what the page's main button does, as soon as that can be pressed. */
export const submittedByReturn = (submit: () => void, isComplete: boolean) => ({
  returnKeyType: 'go' as const,
  onSubmitEditing: isComplete ? () => submitUnlessBusy(submit) : undefined,
});
