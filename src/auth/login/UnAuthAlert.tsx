/*
 * Shows a dismissable alert while the global errors in the store hold a userUnAuth entry. Closing
 * it dispatches resetUserUnAuth, the same reset with which useAttempt begins a new login.
 */
import { useTranslation } from 'react-i18next';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAppDispatch, useAppSelector } from '@/core/store';
import { resetUserUnAuth, selectErrorsState } from '@/core/store/globalErrors';
import { Alert } from '@/design_system/components';

/** Tells a driver why he has to sign in again. */
export const UnAuthAlert = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // An entry with an empty message still counts as a refusal: the alert then falls back to the
  // translated text.
  const refusal = useAppSelector((state) => selectErrorsState(state).userUnAuth);
  if (!refusal) return null;
  return (
    <View style={style}>
      <Alert
        type="danger"
        title={t('common:access-deny-error.title')}
        message={refusal.message || t('common:access-deny-error.message')}
        dismissable
        onClose={() => dispatch(resetUserUnAuth())}
      />
    </View>
  );
};
