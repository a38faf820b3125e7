import { AppRegistry } from 'react-native';

/** The design system's showcase has an address of its own; its code loads only there. */
export function openShowcase(): boolean {
  if (!location.pathname.startsWith('/showcase')) return false;
  void import('@/design_system/docs').then(({ Showcase }) => {
    AppRegistry.registerComponent('showcase', () => Showcase);
    AppRegistry.runApplication('showcase', { rootTag: document.getElementById('root') });
  });
  return true;
}
