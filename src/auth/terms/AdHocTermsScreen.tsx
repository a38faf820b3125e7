/*
 * Shows the terms to a guest and records his acceptance. The query's terms go to the form, which
 * calls accept once the required ones are ticked; without them, the loading state or an error with
 * a retry takes their place. The back button, the error view and the button below share one way
 * out, which dispatches refuseTerms.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type ScrollView } from 'react-native';

import { setTermsAccepted, TermsStorage, useGetTermsQuery } from '@/backend/terms';
import { useBackButton } from '@/core/navigation/useBackButton';
import { useAppDispatch } from '@/core/store';
import { Button } from '@/design_system/components';
import { rtlSignOutIcon } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { refuseTerms } from './refuseTerms';
import { AdHocTermsForm } from './TermsForm';

/** A driver who goes on without signing in accepts the terms once on his phone. Nothing is sent. */
export const AdHocTermsScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  // Shared with the form, which scrolls this frame to a required term that isn't accepted yet.
  const frame = useRef<ScrollView>(null);
  const dispatch = useAppDispatch();
  const { data: terms, isLoading, refetch } = useGetTermsQuery();
  const returnToSignIn = () => void dispatch(refuseTerms());
  useBackButton(returnToSignIn);

  // Both steps belong together: TermsStorage gets the acceptance, and the dispatch tells the
  // running app of it.
  const accept = () => {
    TermsStorage.setTermsAccepted();
    dispatch(setTermsAccepted(true));
  };

  return (
    <ScreenContainerScrollView
      ref={frame}
      showLoading={isLoading}
      errorComponent={{
        show: !terms,
        onErrorRetry: () => void refetch(),
        onErrorNavigateHandler: returnToSignIn,
      }}
      style={styles.page}
    >
      {terms && <AdHocTermsForm terms={terms} onSubmit={accept} scrollViewRef={frame} />}
      <Button type="secondary" rightIcon={rtlSignOutIcon} onPress={returnToSignIn}>
        {t('accept-terms-of-use:back-to-login')}
      </Button>
    </ScreenContainerScrollView>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ page: { gap: theme.spacingXS } }));
