/*
 * Draws the framed box in which the six-digit login code is typed, with a title, a hint and an
 * overlay while a login runs. It keeps no state: the parent holds the code and the ref, and hears
 * of each change and of a complete code.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type TextInput } from 'react-native';

import { Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { LoadingOverlay } from '@/shared/LoadingOverlay';

import { CodeInput } from '../code-input/CodeInput';

interface LoginCodeBoxProps {
  code: string;
  onChange: (code: string) => void;
  onComplete: (code: string) => void;
  disabled: boolean;
  isLoading: boolean;
  /**
   * Belongs to the parent, which moves the focus back into the input after a failed login.
   */
  inputRef: Ref<TextInput>;
}

/**
 * What isn't named here, `onChange`, `onComplete` and `disabled`, goes to the code input as it is.
 */
export const LoginCodeBox = ({ code, isLoading, inputRef, ...input }: LoginCodeBoxProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <Typography type="h2" style={styles.text}>
        {t('login:enterOtpCode.title')}
      </Typography>
      <CodeInput
        {...input}
        ref={inputRef}
        value={code}
        cells={6}
        label={t('login:enterOtpCode.placeholder')}
        style={styles.input}
      />
      <Typography type="bodySmall" style={styles.text}>
        {t('login:enterOtpCode.description')}
      </Typography>
      {isLoading && <LoadingOverlay />}
    </View>
  );
};

/**
 * The hidden overflow cuts the loading overlay off at the rounded corners.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    box: {
      alignItems: 'center',
      gap: theme.spacingS,
      paddingVertical: theme.spacingS,
      borderWidth: 1,
      borderRadius: theme.roundnessBorderRadius,
      borderColor: theme.color3,
      backgroundColor: theme.colorBase,
      overflow: 'hidden',
    },
    text: { paddingHorizontal: theme.spacingS, textAlign: 'center' },
    input: { width: '90%' },
  }),
);
