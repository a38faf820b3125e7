/** The browser's own colours, like a phone's dialog: they follow the system and not the app. */
export const dialogStyle = `
.alert {
  box-sizing: border-box;
  width: min(300px, 100vw - 48px);
  max-height: 90vh;
  padding: 20px 12px 8px;
  border: 0;
  border-radius: 20px;
  color-scheme: light dark;
  background: light-dark(#fff, #2a2d31);
  color: light-dark(#111, #f5f5f5);
  box-shadow: 0 8px 40px rgb(0 0 0 / 0.35);
  font: 15px/21px system-ui, sans-serif;
}
.alert::backdrop { background: rgb(0 0 0 / 0.5); }
.alert > h1, .alert > p { margin: 0 12px 8px; overflow-wrap: anywhere; white-space: pre-line; }
.alert > h1 { font-size: 18px; line-height: 24px; font-weight: 600; }
.alert > .buttons { display: flex; flex-wrap: wrap; justify-content: flex-end; margin-top: 12px; }
.alert button {
  min-width: 56px;
  min-height: 44px;
  padding: 8px 12px;
  border: 0;
  border-radius: 12px;
  background: none;
  color: light-dark(#0b63ce, #8ab8ff);
  font: inherit;
  font-weight: 600;
  cursor: pointer;
}
.alert button.cancel { font-weight: 400; }
.alert button.destructive { color: light-dark(#c62828, #ff8a80); }
.alert button:hover { background: rgb(127 127 127 / 0.15); }
`;
