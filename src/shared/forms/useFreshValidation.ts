import { useEffect } from 'react';
import type { FieldValues, UseFormReset } from 'react-hook-form';

import { selectUserLanguage } from '@/core/settings/settingsSlice';
import { useAppSelector } from '@/core/store';

/** Takes away what the form said in the former language. The typed values stay. */
export function useFreshValidation<Values extends FieldValues>(reset: UseFormReset<Values>) {
  const language = useAppSelector(selectUserLanguage);
  useEffect(() => reset(undefined, { keepValues: true }), [reset, language]);
}
