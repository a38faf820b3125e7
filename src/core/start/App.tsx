import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import Logo from '@operator/Logo';

import { useAppFonts } from '@/platform/fonts';
import { hideSplash } from '@/platform/splash';

export function App() {
  const isReady = useAppFonts();
  useEffect(() => {
    if (isReady) void hideSplash();
  }, [isReady]);

  return (
    <View style={styles.screen}>
      <Logo />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
