/** What the system itself shows over the app: the ways out of it, by their names. */
type Ways = Record<string, () => void>;

/** The kits that open such windows. */
export function createWindows() {
  const windows: Ways[] = [];

  const AlertManager = {
    alertWithArgs({ buttons }: { buttons: Record<string, string>[] }, press: (id: string) => void) {
      const ways = buttons.flatMap((button) => Object.entries(button));
      const named = ways.map(([id, name]) => [name, () => press(id)]);
      windows.push(named.length ? Object.fromEntries(named) : { OK() {} });
    },
  };
  const buttonIds = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };
  const DialogManagerAndroid = {
    getConstants: () => ({ buttonClicked: 'buttonClicked', ...buttonIds }),
    showAlert(
      texts: Record<string, string>,
      _: object,
      press: (action: string, id: number) => void,
    ) {
      const ways = Object.entries(buttonIds).filter(([key]) => texts[key]);
      const pressButton = (id: number) => () => press('buttonClicked', id);
      windows.push(Object.fromEntries(ways.map(([key, id]) => [texts[key], pressButton(id)])));
    },
  };
  const A0Auth0 = {
    getBundleIdentifier: async () => 'app',
    webAuth: () =>
      new Promise((_, reject) =>
        windows.push({
          'Sign in'() {},
          Close: () => reject({ code: 'USER_CANCELLED', message: '' }),
        }),
      ),
  };
  return {
    kits: { AlertManager, DialogManagerAndroid, A0Auth0 },
    /** Whether the topmost one has such a way out. */
    has: (name: string) => !!windows.at(-1)?.[name],
    press: (name: string) => windows.pop()![name]!(),
  };
}
