// The phone on a page: what the host lays over the game, with buttons for the player.

import type { Phone } from './phone.ts';

/**
 * Builds a Phone out of div layers that lie over the game. Each layer comes from lay, and chosen
 * turns one with buttons into a promise that settles on a click. Sharing and asking go through
 * sheet, the video uses chosen directly, and both end as true or false. The banner has no buttons
 * and stays until the function it returned is called.
 */
const VIDEO_SECONDS = 5;

const SOCK = `<svg class="picture" viewBox="0 0 60 80"><path d="M12 4h26v38l14 16a11 11 0 0 1-16 15L12 50z" fill="#ff7a59"/>
<path d="M12 4h26v9H12zM12 22h26v7H12z" fill="#ffd36b"/></svg>`;

const STYLE = `
.host { position: fixed; inset: 0; z-index: 9; display: flex; flex-direction: column; align-items: center;
  justify-content: center; gap: 24px; font: 18px/1.5 GameFont, system-ui, sans-serif; color: #fff; text-align: center }
.host.video { background: #1c2340 }
.host.sheet { background: #0008; justify-content: flex-end }
.host.sheet > div { box-sizing: border-box; width: 100%; padding: 24px; background: #fff; color: #222;
  border-radius: 18px 18px 0 0; display: flex; flex-direction: column; gap: 14px }
.host button { font: inherit; border: 0; border-radius: 12px; padding: 12px 20px; background: #07c160; color: #fff }
.host button.quiet { background: #e8e8e8; color: #222 }
.host button.close { position: absolute; top: 20px; right: 16px; border-radius: 20px; padding: 6px 16px; background: #0008 }
.host .picture { width: 120px; animation: hop .8s infinite alternate ease-in-out }
.host.strip { inset: auto 0 0 0; height: 60px; background: #dde3f0; color: #556 }
@keyframes hop { to { transform: translateY(-30px) rotate(8deg) } }`;

/**
 * The html is parsed as markup, so words from the game must not be put into it; sheet sets them
 * afterwards as textContent.
 */
function lay(kind: string, html: string): HTMLElement {
  const layer = document.createElement('div');
  layer.className = `host ${kind}`;
  layer.innerHTML = html;
  document.body.append(layer);
  return layer;
}

/** Waits for one of the buttons, and takes the layer away. */
const chosen = (layer: HTMLElement) =>
  new Promise<string>(resolve => {
    // The buttons are looked up once, so they must be in the layer before chosen is called.
    for (const button of layer.querySelectorAll('button')) {
      button.addEventListener('click', () => {
        layer.remove();
        resolve(button.name);
      });
    }
  });

/** Titles come from the game, and are shown as they are. */
function sheet(title: string, yes: string, no: string): Promise<boolean> {
  const layer = lay(
    'sheet',
    `<div><b></b><button name="yes">${yes}</button><button class="quiet" name="no">${no}</button></div>`,
  );
  layer.querySelector('b')!.textContent = title;
  return chosen(layer).then(name => name === 'yes');
}

export function phoneOnPage(): Phone {
  document.head.append(Object.assign(document.createElement('style'), { textContent: STYLE }));
  const wait = (milliseconds: number) => new Promise<void>(resolve => setTimeout(resolve, milliseconds));
  return {
    wait,
    // Settles only when the player closes the layer, however long ago the count ended. Closed
    // after two and a half seconds, left is 2 and the answer is false.
    async watch() {
      const layer = lay(
        'video',
        `${SOCK}<div>左脚袜，右脚也能穿<br><small>广告</small></div><button class="close" name="close"></button>`,
      );
      const button = layer.querySelector('button')!;
      let left = VIDEO_SECONDS;
      const count = () => {
        button.textContent = left > 0 ? `${left} 秒后有奖励 ✕` : '奖励到手 ✕';
        // Compares first and subtracts after. The calls show 5, 4, 3, 2, 1 and 0; the one at four
        // seconds leaves left at 0, and the one at five takes it to -1 and sets no new timer. So
        // left < 0 means that the whole count has passed, while 0 does not.
        if (left-- > 0) setTimeout(count, 1000);
      };
      count();
      await chosen(layer);
      return left < 0;
    },
    share: title => sheet(title || '动动脑筋', '发送给朋友', '取消'),
    ask: question => sheet(question, '好', '不用了'),
    banner() {
      const strip = lay('strip', '广告：左脚袜，右脚也能穿');
      return () => strip.remove();
    },
  };
}
