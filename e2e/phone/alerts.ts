import type { App } from './app';
import type { View } from './views';

type Action = (action: string, button?: number) => void;

/** The phone's own alerts: of one kind on Android, of another on iPhones. */
export function alerts({ views, phone, isInFront, later, tellFocus }: App): Record<string, object> {
  let tag = 0;
  const view = (name: string, props: View['props'], ...children: View[]): View => ({
    tag: --tag,
    name,
    props,
    children,
  });
  const text = (words = '') => view('RCTText', {}, view('RCTRawText', { text: words }));

  function show(title: string | undefined, message: string | undefined, buttons: [label: string, press: () => void][]) {
    const close = () => {
      views.alerts.splice(views.alerts.indexOf(alert), 1);
      views.arrange();
      // The answer comes first.
      later(tellFocus);
    };
    const onPress = (press: () => void) => () => {
      close();
      press();
    };
    const alert = view(
      'Alert',
      { role: 'alertdialog' },
      text(title),
      text(message),
      ...buttons.map(([label, press]) => view('Button', { role: 'button', onPress: onPress(press) }, text(label))),
    );
    views.alerts.push(alert);
    views.arrange();
    later(tellFocus);
    return close;
  }

  const KEYS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };
  let takeAway = () => {};
  const android = {
    getConstants: () => ({ buttonClicked: 'clicked', dismissed: 'dismissed', ...KEYS }),
    // React Native has room for one, the newest, and forgets what comes while another app is in front.
    showAlert(alert: Record<string, string | undefined>, _failed: unknown, act: Action) {
      if (!isInFront()) return;
      takeAway();
      const close = show(
        alert.title,
        alert.message,
        Object.entries(KEYS).flatMap(([name, key]) => {
          const label = alert[name];
          const press = () => {
            takeAway = () => {};
            act('clicked', key);
          };
          return label ? [[label, press]] : [];
        }),
      );
      takeAway = () => {
        close();
        act('dismissed');
      };
    },
  };
  type IosAlert = { title?: string; message?: string; buttons: Record<string, string>[] };
  const ios = {
    // One that comes while another app is in front has no window to stand in, and is never seen.
    alertWithArgs: ({ title, message, buttons }: IosAlert, act: (button: number) => void) =>
      isInFront() &&
      show(
        title,
        message,
        buttons.flatMap(Object.entries<string>).map(([key, label]) => [label, () => act(Number(key))]),
      ),
  };
  return phone.os === 'ios' ? { AlertManager: ios } : { DialogManagerAndroid: android };
}
