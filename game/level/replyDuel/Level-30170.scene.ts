// She keeps a parking space by standing on it, and a man with a big car threatens to call people. She has
// a telephone, too, and a badge. Who comes is his mother, and the car is hers. Whoever shouts has borrowed something.

import { path, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, conversation, figure, hearts, picture } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, rightTalk } from './replyDuel.scene.ts';

/**
 * Used for the mother on the winning page, who appears at win2 as she begins to speak, and for the
 * telephone in the woman's hand, which is seen from cue 704, when the call is made.
 */
const hidden = true;
/**
 * The ground is a closed shape, 280 wide at the far side and 404 at the near one, so it seems to
 * lie flat. The white line follows the same points but isn't closed, which leaves the near side
 * open for a car. The number has to be readable, because the first reply of step 1 asks for it and
 * he guesses wrong. The street and the winning page place this drawing alike, so it doesn't jump
 * between them.
 */
const space = drawing(
  () =>
    path('M8,146L70,6H350L412,146Z', '#8d93a6') +
    path('M8,146L70,6H350L412,146', 'none', 'stroke="#ffffff" stroke-width="10" stroke-linejoin="round"') +
    written('8号', 54, 58, 84, 40, '#ffffff'),
);
/** Whoever means to give a thing back leaves it on. */
const price = drawing(() => rect(0, 0, 110, 60, '#ffffff', 8) + written('吊牌', 10, 8, 90, 44, '#c63a3a'));
/**
 * It says that she belongs to the property management. The first reply of step 4 tells him to read
 * it on her chest, just after he has boasted of knowing those people, so the words must stay
 * legible.
 */
const badge = drawing(() => rect(0, 0, 100, 60, '#ffffff', 8) + written('物业', 8, 8, 84, 44, '#1f6fb5'));
/**
 * Shared by the woman in the game and the one on the winning page, so that the badge keeps its
 * place on her. The const assertion keeps chest as a literal instead of a plain string.
 */
const BADGE = { icon: badge, at: 'chest', size: 46, dx: 17, dy: 20, z: 78 } as const;
/**
 * He is drawn with a negative horizontal scale, which would turn the writing on the tag round as
 * well; flip turns it back. Her badge has no need of that. The tag hangs on him in the game and on
 * the winning page, and the first reply of step 6 is about it.
 */
const PRICE = { icon: price, flip: true, at: 'chest', size: 46, dx: -24, dy: 30, turn: 12, z: 78 } as const;
const mother = { motion: 'stomp', mood: 'angry' } as const;

/**
 * The bag opens by a swipe up after step 6, and the telephone behind it goes onto the woman.
 * Because of saves the call wins even after three mistakes: -=+-++ and then the call is a win,
 * while -=++++- without it is a loss. The places in goes are absolute. The car stands at 250, has
 * rolled to 95 in step 2, where he calls it steady, and is back at 250 in step 3. At the loss it
 * goes to -150, where the parking space is. The mother's taxi starts far left at -760 and drives
 * in to -90.
 */
export default conversation({
  id: 30170,
  name: '再吵我叫人了',
  title: '守住你的停车位',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk(), who: 'nv' },
    nan_talk: { ...rightTalk(), who: 'nan' },
    ma_talk: { at: [-150, 130], who: 'after_win2' },
    er_talk: { at: [190, 130], tail: 'right', who: 'er' },
  },
  asks: 'nan_talk',
  replies: 'nv_talk',
  faces: { '701_1': 'smug' },
  lines: {
    start: ['nan_talk', '让开，我要停车，再吵我叫人了'],
    lose: ['nan_talk', '停好了，姑娘，帮我看会车'],
    win: ['er_talk', '来就来，我可没怕过谁'],
    win2: ['ma_talk', '又偷开我的车，给我停回家去'],
    win3: ['er_talk', '妈，我就兜了一小圈'],
  },
  steps: [
    {
      asks: '这车位我先看见的，我眼神好',
      replies: [
        ['地上写几号', '眼神好，那地上写着几号', '三，三十，这墨镜怎么这么黑'],
        ['先看见月亮', '我还先看见月亮呢', '那你停月亮上去'],
        ['我站半天了', '我都站半天了', '那快歇会，我的车替你站'],
      ],
    },
    {
      asks: '你又没有车，我的车可稳当了',
      replies: [
        ['你车溜了', '你的车，自己溜了', '哎，哎，我忘拉手刹了'],
        ['我就是车', '我就是车，嘀，嘀', '那你先倒出去'],
        ['车在路上', '我车在路上', '在路上，那就停路上'],
      ],
    },
    {
      asks: '这车比你家房子贵，平时都不让我开',
      replies: [
        ['谁不让', '谁不让你开呀', '我，我妈，不，我司机'],
        ['那你住车里', '那你晚上住车里呀', '住就住，座椅比你家床软'],
        ['房子不堵车', '房子贵，可房子不堵车', '那你开房子来停呀'],
      ],
    },
    {
      asks: '让开，我认识你们物业',
      replies: [
        ['看我胸口', '你看我胸口，写的什么', '物，物业，我说怎么面熟'],
        ['我也认识', '我也认识', '他听我的，不听你的'],
        ['认识几个', '你认识几个', '认识看门的那条狗'],
      ],
    },
    {
      asks: '我哥练拳的，一拳一棵树',
      replies: [
        ['罚两千', '我们这儿，打一棵树罚两千', '他，他练的是广播操'],
        ['我练过挨打', '我练过挨打', '那正好，他缺个沙袋'],
        ['树疼不疼', '那树疼不疼', '疼，它都倒了'],
      ],
    },
    {
      asks: '我这身西装，够你挣一年',
      replies: [
        ['吊牌没剪', '吊牌还挂着，明天退货呀', '退，退什么，我还没穿够'],
        ['借我穿穿', '那借我穿一天', '弄脏了，你赔不起'],
        ['我挣得多', '我挣得多着呢', '那你买个车给我看看'],
      ],
    },
    {
      asks: '有本事，你也叫人呀',
      replies: [
        ['叫就叫', '叫就叫，来人呀', '喊大声点，我没听见'],
        ['我有人', '我有的是人', '人呢，都是透明的吗'],
        ['算了吧', '算了，多伤和气', '哈哈，没人了吧'],
      ],
      deed: '喂，阿姨，您儿子又开您的车',
      saves: true,
      takes: 'shouji',
      onto: 'shen',
      tips: '上滑打开包，|拖动手机给女人',
    },
  ],
  openers: { bao: { by: 'up', was: 'icon:handbag', at: [-20, -440], size: 130, after: 6, stays: true, front: true } },
  things: { shouji: { what: 'icon:mobile-phone', at: [-20, -320], size: 110, behind: 'bao' } },
  goes: {
    '2': { che: [95, -228] },
    '3': { che: [250, -228] },
    lose: { che: [-150, -380] },
    win: { che2: [-90, -290] },
  },
  pages: {
    win: {
      jie: picture(backdrop('street')),
      che3: picture('car', { at: [250, -228], size: 420 }),
      wei2: picture(space, { at: [-150, -480], size: 460 }),
      che2: picture('taxi', { at: [-760, -290], size: 480 }),
      after_win2: figure(
        person('oldWoman', {
          wears: 'evening',
          color: 'wine',
          mood: 'angry',
          slots: { gan: { icon: 'draw:rollingPin', at: 'handRight', size: 150 } },
          acts: { animation: mother, animation1: { motion: 'argue', mood: 'angry' } },
        }),
        { at: [-30, -480], scale: 1.05, hidden },
      ),
      nv2: figure(
        person('woman', { wears: 'suit', color: 'teal', hair: 'ponytail', mood: 'smug', slots: { pai: BADGE } }),
        { at: [-250, -465] },
      ),
      er: figure(
        person('man', {
          wears: 'suit',
          color: 'gold',
          hair: 'slick',
          mood: 'smug',
          slots: { pai: PRICE, before_win2: { look: 'sunglasses' } },
          acts: {
            animation1: { motion: 'argue', mood: 'smug' },
            at_win2: { motion: 'still', mood: 'shocked' },
            at_win3: { motion: 'shake', mood: 'scared' },
          },
        }),
        { at: [215, -480], scale: [-1, 1] },
      ),
    },
  },
  room: {
    street: picture(backdrop('street')),
    wei: picture(space, { at: [-150, -480], size: 460 }),
    che: picture('car', { at: [250, -228], size: 420 }),
  },
  game: {
    shen: area([220, 470], { at: [-185, -200] }),
    nv: figure(
      person('woman', {
        wears: 'suit',
        color: 'teal',
        hair: 'ponytail',
        slots: {
          pai: BADGE,
          after_704: { icon: 'mobile-phone', at: 'handRight', size: 84, hidden },
        },
        acts: {
          animation1: { motion: 'talk', mood: 'happy' },
          while_right: { motion: 'handsOnHips', mood: 'smug' },
          while_wrong: { motion: 'scared', mood: 'worried' },
          at_704: { motion: 'phone', mood: 'smug' },
          at_lose: { motion: 'cry', mood: 'cry' },
        },
      }),
      ON_LEFT,
    ),
    nan: figure(
      person('man', {
        wears: 'suit',
        color: 'gold',
        hair: 'slick',
        slots: {
          jing: { look: 'sunglasses' },
          pai: PRICE,
        },
        acts: {
          animation1: { motion: 'argue', mood: 'smug' },
          while_right: { motion: 'shake', mood: 'shocked' },
          while_wrong: { motion: 'laugh', mood: 'joy' },
          at_704: { motion: 'scared', mood: 'scared' },
        },
      }),
      { at: [190, -465], scale: [-1.05, 1.05] },
    ),
    hearts: hearts(3, [0, 395]),
  },
});
