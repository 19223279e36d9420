// Where the player writes: a field of the page, laid over the box on the stage.

import { boxAround } from '../geometry.ts';
import { stage } from '../stage.ts';
import type { TextField } from '../widgets/edit-box.ts';

/** `frame` is the element that the stage fills. */
export function pageTextField(frame: HTMLElement): TextField {
  let end = new AbortController();
  return {
    open(box) {
      const field = document.createElement('input');
      const label = box.label;
      const { x, y, width, height } = boxAround(box.node.worldCorners());
      const share = (part: number, whole: number) => `${(part / whole) * 100}%`;
      Object.assign(field.style, {
        position: 'absolute',
        left: share(x, stage.width),
        bottom: share(y, stage.height),
        width: share(width, stage.width),
        height: share(height, stage.height),
        boxSizing: 'border-box',
        padding: '0',
        border: 'none',
        outline: 'none',
        background: 'none',
        font: `${((label?.fontSize ?? 34) * frame.clientWidth) / stage.width}px GameFont, sans-serif`,
        color: label?.node.color ?? '#000000',
        textAlign: label?.align ?? 'left',
      });
      field.value = box.text;
      frame.append(field);
      field.focus();

      end = new AbortController();
      const { signal } = end;
      signal.addEventListener('abort', () => field.remove());
      const read = () => {
        box.type(field.value);
        if (field.value !== box.text) field.value = box.text; // it was too long
      };
      field.addEventListener('input', event => (event as InputEvent).isComposing || read(), { signal });
      field.addEventListener('compositionend', read, { signal });
      const leave = () => {
        read(); // a word may be half composed
        box.close();
      };
      field.addEventListener('blur', leave, { signal });
      field.addEventListener('keydown', event => {
        event.stopPropagation(); // what is written is no command to the game
        if (event.key === 'Enter' && !event.isComposing) leave();
      });
      addEventListener('pointerdown', event => event.target === field || leave(), { capture: true, signal });
    },
    close: () => end.abort(),
  };
}
