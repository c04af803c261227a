import { useFormState, type Control, type FieldValues, type UseFormReturn } from 'react-hook-form';

const UNANSWERED = 'unanswered';

/** What was sent may have arrived, or a part of it. */
export const noteUnanswered = <Values extends FieldValues>({ setError }: UseFormReturn<Values>) =>
  setError('root', { type: UNANSWERED });

/** The form begins with these values now; what she has written since is still hers to save. */
export function noteSaved<Values extends FieldValues>({ getValues, reset }: UseFormReturn<Values>, saved: Values): void {
  const shown = getValues();
  reset(saved);
  reset(shown, { keepDefaultValues: true });
}

/** Until it is saved anew nobody knows what the backend has. */
export function useIsUnanswered<Values extends FieldValues>(control?: Control<Values>): boolean {
  const { errors } = useFormState({ control });
  return errors.root?.type === UNANSWERED;
}

/** The backend may not have the form as it stands on the screen, also where she has taken something back. */
export function useHasUnsaved<Values extends FieldValues>(control?: Control<Values>): boolean {
  const { isDirty } = useFormState({ control });
  const isUnanswered = useIsUnanswered(control);
  return isDirty || isUnanswered;
}
