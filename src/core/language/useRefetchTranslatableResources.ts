import { useEffect, useRef } from 'react';

import { api, CommonTag } from '../api';
import { selectUserLanguage } from '../settings/settingsSlice';
import { useAppDispatch, useAppSelector } from '../store';

/** Asks anew for what the backend writes in the driver's language, whenever that changes. */
export function useRefetchTranslatableResources() {
  const dispatch = useAppDispatch();
  const language = useAppSelector(selectUserLanguage);
  const languageRead = useRef(language);

  useEffect(() => {
    if (languageRead.current === language) return;
    languageRead.current = language;
    dispatch(api.util.invalidateTags([CommonTag.Translated]));
  }, [dispatch, language]);
}
