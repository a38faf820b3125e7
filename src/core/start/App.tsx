import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import operator from '@operator';
import Logo from '@operator/Logo';

import { useAppFonts } from '@/platform/fonts';
import { hideSplash } from '@/platform/splash';

import { mobileSDK } from '../backend-client';

const LINES = {
  asking: 'Asking the backend …',
  answered: 'The backend answers.',
  failed: 'The backend doesn’t answer. Press here to try again.',
};

export function App() {
  const isReady = useAppFonts();
  const [state, setState] = useState<keyof typeof LINES>('asking');

  useEffect(() => {
    if (isReady) void hideSplash();
  }, [isReady]);

  useEffect(() => {
    if (state !== 'asking') return;
    mobileSDK
      .settings()
      .getSettingOperator()
      .then(
        () => setState('answered'),
        () => setState('failed'),
      );
  }, [state]);

  return (
    <View style={styles.screen}>
      <Logo />
      <Text style={styles.line} onPress={() => setState('asking')}>
        {LINES[state]}
      </Text>
    </View>
  );
}

const { backgroundColor, textColor } = operator.theme.loadingScreenConfig;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor },
  line: { marginTop: 32, color: textColor, fontFamily: 'Inter-Medium', fontSize: 16 },
});
