// Browsers need none, and the sign-in starts without the gesture engine.
export { View as GestureHandlerRootView } from 'react-native';
