import type { AlertButton } from 'react-native';

import { takeBackButton } from '../back-button';
import { logCall } from '../browser-device';
import { dialogStyle } from './dialogStyle';
import type { ShowAlert } from './types';

export const showAlert: ShowAlert = (title, message, buttons) => {
  logCall('alert', title, message, buttons);
  if (typeof document === 'undefined') return;
  openDialog(title, message, buttons?.length ? buttons : [{ text: 'OK' }]);
};

function openDialog(title: string, message: string | undefined, buttons: AlertButton[]) {
  const dialog = element('dialog', '', 'alert');
  const press = (button: AlertButton) => {
    giveBackButtonBack();
    dialog.close();
    dialog.remove();
    button.onPress?.();
  };
  const row = element('div', '', 'buttons');
  for (const button of buttons) {
    const shown = element('button', button.text, button.style);
    shown.addEventListener('click', () => press(button));
    row.append(shown);
  }

  dialog.role = 'alertdialog';
  dialog.ariaLabel = [title, message].filter(Boolean).join('. ');
  dialog.append(element('style', dialogStyle));
  if (title) dialog.append(element('h1', title));
  if (message) dialog.append(element('p', message));
  dialog.append(row);

  const escape = buttons.length > 1 ? buttons.find(({ style }) => style === 'cancel') : buttons[0];
  const giveBackButtonBack = takeBackButton(() => {
    if (escape) press(escape);
  });
  dialog.addEventListener('keydown', (event) => {
    // What lies beneath the dialog hears none of its keys.
    event.stopPropagation();
    if (event.key !== 'Escape') return;
    event.preventDefault();
    if (escape) press(escape);
  });

  document.body.append(dialog);
  dialog.showModal();
}

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = '', className = '') {
  const created = document.createElement(tag);
  created.className = className;
  created.textContent = text;
  return created;
}
