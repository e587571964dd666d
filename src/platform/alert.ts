export interface AlertButton {
  text: string;
  onPress?: () => void;
}

export interface AlertContent {
  title: string;
  message: string;
  buttons: AlertButton[];
  /** Whether it also closes without a button. */
  cancelable?: boolean;
}

const look = `
.alert {
  box-sizing: border-box;
  width: min(320px, calc(100vw - 40px));
  max-height: calc(100dvh - 80px);
  padding: 0;
  border: 0;
  border-radius: 14px;
  font: 16px/1.5 Heebo, system-ui, sans-serif;
  color: light-dark(#000, #fff);
  background: light-dark(#fff, #252525);
}
.alert::backdrop {background: rgb(0 0 0 / 40%)}
.alert section {padding: 24px}
.alert h2 {margin: 0 0 8px; font-size: 18px; font-weight: 500}
.alert p {margin: 0; white-space: pre-line; overflow-wrap: anywhere}
.alert div {display: flex; flex-wrap: wrap; justify-content: end; gap: 8px; margin: 20px -12px -12px}
.alert button {
  min-width: 64px;
  min-height: 44px;
  padding: 0 12px;
  border: 0;
  border-radius: 8px;
  font: inherit;
  font-weight: 500;
  color: light-dark(#2240c4, #4989ff);
  background: none;
  cursor: pointer;
}
.alert button:hover {background: rgb(128 128 128 / 12%)}`;

const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = '') => {
  const created = document.createElement(tag);
  created.textContent = text;
  return created;
};

/**
 * Shows a text above everything else and waits for an answer. It is drawn by the browser
 * alone, since it also has to tell of an error that ended the app's own drawing.
 */
export const showAlert = ({title, message, buttons, cancelable}: AlertContent) => {
  const dialog = element('dialog');
  dialog.className = 'alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  // A screen reader would read out only the title and the first button.
  dialog.setAttribute('aria-description', message.trim());
  const answers = element('div');
  for (const {text, onPress} of buttons) {
    const button = element('button', text);
    button.addEventListener('click', () => {
      dialog.close();
      onPress?.();
    });
    answers.append(button);
  }
  const content = element('section');
  content.append(element('h2', title), element('p', message.trim()), answers);
  dialog.append(element('style', look), content);
  // The content covers the whole dialog, so a click on the dialog itself was beside it.
  dialog.addEventListener('click', event => {
    if (cancelable && event.target === dialog) dialog.close();
  });
  dialog.addEventListener('cancel', event => {
    if (!cancelable) event.preventDefault();
  });
  dialog.addEventListener('close', () => dialog.remove());
  document.body.append(dialog);
  dialog.showModal();
};
