// Asks for consent before the first start, and shows what is agreed to.

import { drawUi, LIP, person } from '../../../art/index.ts';
import { type Block, block, ground, say, screen } from '../../../workshop/kit/interface.ts';
import { component, group, picture, type Thing, words } from '../../../workshop/kit/scene.ts';
import type { Items } from '../../common/scene.ts';

/**
 * Handlers are given as text, so each must match a method name of the `popup_privacyPolicy`
 * component.
 */
const { popup, press, tapped } = screen('popup_privacyPolicy');

/**
 * Six lines at a line height of 68 take 408 of the 420 that `paper` gives the text; a seventh
 * would not fit.
 */
const USER = `一、游戏免费玩，输了也别太较真
二、金币和道具只在游戏里用，不能换钱
三、别用外挂，别拿游戏去干坏事
四、关卡里的招数，请不要在家里试
五、没满十八岁，先问问家长
六、不想玩了就删掉，不用写辞职信`;

const PRIVACY = `一、进度存在手机里，删掉游戏就没了
二、平台给您一个编号，不是您的名字
三、哪关最难我们会记下，好改得好玩些
四、广告由平台提供，按平台的规矩来
五、不看您的通讯录和照片，也不想知道
六、有话想说，去平台的游戏页留言`;

/**
 * `node` names the words inside the row. The row itself, which takes the tap, gets its name from
 * the entry in `pair`, and that is the one the component hides or moves.
 */
const link = (node: string, says: string, x: number, handler: string): Thing =>
  picture(
    drawUi('row', 252, 92),
    { at: [x, 0], has: [tapped(handler)] },
    { [node]: words(says, { letters: 34, color: LIP.secondary }, { at: [0, 2] }) },
  );

const pair = (...parts: readonly (readonly [name: string, thing: Thing])[]): Block =>
  block(104, Object.fromEntries(parts));
const half = { width: 252, height: 100 };

/** Only what is between the page and the buttons differs: each lies on a dimmed page of its own. */
const sheet = (look: Thing): Items => {
  // Of the finished popup only `bg` is kept. It is renamed to `panel`, the child that `#show`
  // looks for to animate.
  const { bg } = look.parts as Items & { readonly bg: Thing };
  return { shade: ground('#2c1d3a', { opacity: 158, has: [component('BlockInput')] }), panel: bg };
};
/**
 * Both texts share `closeHandle`, which therefore hides both sheets without asking which one was
 * open.
 */
const paper = (title: string, text: string): Items =>
  sheet(
    popup({
      title,
      width: 700,
      close: 'closeHandle',
      blocks: [
        block(420, {
          text: words(text, { letters: 30, align: 'left', lineHeight: 68 }, { at: [0, 0], size: [600, 420] }),
        }),
      ],
    }),
  );

/**
 * The component finds these three sheets by their names. All start hidden until `initData` or a
 * link shows them. The texts come after `nodeContent`, which stays active while one of them is
 * read.
 */
export default group(
  {
    nodeContent: group(
      sheet(
        popup({
          title: '欢迎你',
          guests: [{ who: person('oldWoman', { mood: 'joy', acts: { animation: 'wave' } }), waist: 350 }],
          blocks: [
            say('lbAsk', '开始之前，请先阅读并同意\n用户协议和隐私政策'),
            pair(
              ['linkUser', link('lbUser', '用户协议', -134, 'userHandle')],
              ['linkPrivacy', link('lbPrivacy', '隐私政策', 134, 'privacyHandle')],
            ),
            pair(
              ['btnCancel', press('quiet', '取消', 'refuseHandle', { at: [-134, 0], ...half })],
              ['btnOK', press('primary', '确定', 'acceptHandle', { at: [134, 0], ...half })],
            ),
          ],
        }),
      ),
      { hidden: true },
    ),
    nodeUserPanel: group(paper('用户协议', USER), { hidden: true }),
    nodePrivacyPanel: group(paper('隐私政策', PRIVACY), { hidden: true }),
  },
  { size: [750, 1334], has: [component('popup_privacyPolicy')] },
);
