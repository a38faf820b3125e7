import { useEffect, useState } from 'react';
import { Keyboard, Platform, Pressable, StyleSheet } from 'react-native';

/**
 * Takes the presses on the map while the driver types. Android gives the map also those on the
 * suggestions, which hang over it: a pin below them would open.
 */
export const TypingCover = () => {
  const isTyping = useIsTyping();
  if (!isTyping || Platform.OS !== 'android') return null;
  return (
    <Pressable accessible={false} onPress={Keyboard.dismiss} style={StyleSheet.absoluteFill} />
  );
};

function useIsTyping() {
  const [isTyping, setIsTyping] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsTyping(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsTyping(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return isTyping;
}
