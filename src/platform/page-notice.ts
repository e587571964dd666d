interface PageNotice {
  title: string;
  text: string;
  button: string;
}

const STYLE = `
  position: fixed; inset: 0; z-index: 2147483647; display: flex; flex-direction: column;
  align-items: center; justify-content: center; gap: 16px; padding: 32px; text-align: center;
  font: 16px/1.5 Heebo, system-ui, sans-serif; color: light-dark(#000000, #FFFFFF);
  background: light-dark(#FFFFFF, #050505);
`;
const BUTTON_STYLE = `
  margin-top: 8px; padding: 14px 28px; border: 0; border-radius: 8px; cursor: pointer;
  font: 500 16px Heebo, system-ui, sans-serif; color: #FFFFFF; background: #1A3B8B;
`;

const add = (parent: HTMLElement, tag: string, text: string, style: string) => {
  const element = document.createElement(tag);
  element.textContent = text;
  element.style.cssText = style;
  parent.append(element);
  return element;
};

/**
 * Covers the whole page until the button is pressed. Drawn without the app, which may not
 * have started yet or may have to stand still.
 */
export const showPageNotice = ({title, text, button}: PageNotice): Promise<void> =>
  new Promise(resolve => {
    const notice = add(document.body, 'div', '', STYLE);
    notice.setAttribute('role', 'alertdialog');
    notice.setAttribute('aria-modal', 'true');
    notice.setAttribute('aria-label', title);
    notice.setAttribute('aria-description', text);
    add(notice, 'div', title, 'font-size: 20px; font-weight: 500');
    add(notice, 'div', text, 'max-width: 340px');
    const confirm = add(notice, 'button', button, BUTTON_STYLE);
    confirm.onclick = () => {
      notice.remove();
      resolve();
    };
    confirm.focus();
  });
