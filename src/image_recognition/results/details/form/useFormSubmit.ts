import { useFormContext } from 'react-hook-form';
import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';

const log = auditLog([LoggerModules.IR_EDITING_RESULTS]);

/** Saves a valid form; otherwise the fields show what is wrong. */
export function useFormSubmit(submit: (values: ResultFormValues) => Promise<void>) {
  const { handleSubmit } = useFormContext<ResultFormValues>();
  const onSubmitForm = handleSubmit(submit, (errors) =>
    log.error(`Error on submit form: ${stringifyForLog(errors)}`),
  );
  return { onSubmitForm: () => void onSubmitForm() };
}
