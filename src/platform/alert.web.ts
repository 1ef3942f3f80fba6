import type { AlertButton, AlertOptions } from 'react-native';
import { askInTurn } from './alertQueue';

const look = `
  dialog[role=alertdialog] { width: min(312px, calc(100vw - 48px)); box-sizing: border-box; padding: 24px 16px 12px;
    border: 0; border-radius: 16px; background: #fff; color: #1f2123; font: 14px/20px Poppins-Regular, sans-serif }
  dialog[role=alertdialog]::backdrop { background: #001c33a3 }
  dialog[role=alertdialog] :is(h2, p) { margin: 0 8px 12px; white-space: pre-line; overflow-wrap: anywhere }
  dialog[role=alertdialog] h2 { font: 18px/26px Poppins-SemiBold, sans-serif }
  dialog[role=alertdialog] footer { display: flex; flex-wrap: wrap; justify-content: flex-end }
  dialog[role=alertdialog] button { min-width: 64px; min-height: 44px; padding: 0 12px; border: 0; border-radius: 22px;
    background: none; color: #0277d9; font: 14px/20px Poppins-SemiBold, sans-serif; cursor: pointer }
  dialog[role=alertdialog] button:active { background: #e6f4ff }
  dialog[role=alertdialog] button.destructive { color: #d61b1a }
`;

function element<K extends keyof HTMLElementTagNameMap>(tag: K, text = '', ...children: HTMLElement[]) {
  const made = document.createElement(tag);
  made.textContent = text;
  made.append(...children);
  return made;
}

/** Resolves when one of its buttons has been pressed. */
function ask(title: string, message: string, buttons: AlertButton[]) {
  return new Promise<void>((resolve) => {
    const choices = buttons.map(({ text = 'OK', style = 'default', onPress }) => {
      const button = element('button', text);
      button.className = style;
      button.onclick = () => {
        dialog.close();
        dialog.remove();
        resolve();
        onPress?.();
      };
      return button;
    });
    const texts = [element('h2', title), element('p', message)].filter(({ textContent }) => textContent);
    const dialog = element('dialog', '', element('style', look), ...texts, element('footer', '', ...choices));
    dialog.role = 'alertdialog';
    dialog.ariaLabel = title;
    // Escape gives the harmless answer; where there is none, somebody has to choose.
    const harmless = buttons.length === 1 ? 0 : buttons.findIndex(({ style }) => style === 'cancel');
    dialog.onkeydown = (event) => {
      if (event.key !== 'Escape') return;
      event.preventDefault();
      choices[harmless]?.click();
    };
    document.body.append(dialog);
    dialog.showModal();
  });
}

/** The page's own alerts: each waits until the one before it has been answered. */
export function showAlert(title: string, message = '', buttons: AlertButton[] = [], _options?: AlertOptions) {
  askInTurn(() => ask(title, message, buttons.length > 0 ? buttons : [{}]));
}
