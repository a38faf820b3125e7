import { useEffect, useRef } from 'react';

import { ContentApiTag } from '@/backend/content/ContentEndpoints';
import { TermsApiTag } from '@/backend/terms/TermsEndpoints';

import { api } from '../api';
import { OperatorSetupApiTag } from '../operator-setup/OperatorSetupEndpoints';
import { selectUserLanguage } from '../settings/settingsSlice';
import { useAppDispatch, useAppSelector } from '../store';

const TRANSLATED = [TermsApiTag.Terms, OperatorSetupApiTag.Setup, ContentApiTag.Content];

/** Asks anew for what the backend writes in the driver's language, whenever that changes. */
export function useRefetchTranslatableResources() {
  const dispatch = useAppDispatch();
  const language = useAppSelector(selectUserLanguage);
  const languageRead = useRef(language);

  useEffect(() => {
    if (languageRead.current === language) return;
    languageRead.current = language;
    dispatch(api.util.invalidateTags(TRANSLATED));
  }, [dispatch, language]);
}
