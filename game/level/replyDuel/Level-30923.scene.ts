// She only looked at a handbag, and her soul is half inside it. Her friend holds her, the saleswoman calls, and she answers
// with both halves. What brings her back lies in her own purse: last month's bill. Her soul listens to nothing but figures.

import { group as drawn, rect } from '../../../art/draw.ts';
import { drawIcon, drawing, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  area,
  BEATEN,
  backdrop,
  conversation,
  figure,
  group,
  hearts,
  picture,
  window,
} from '../../../workshop/kit/index.ts';

/**
 * The ground under the three women. The moves of dao in goes use it too, so that she slides
 * sideways and doesn't rise or sink.
 */
const FEET = -465;
/**
 * Five grey bars stand for the entries and the red one for the sum. The bars start at 30 and
 * follow every 30, so the last ends at 160 and leaves a gap before the red one at 190. Without
 * join('') the array would be put into the string with commas between the shapes. Both the bars
 * and the sum are 98 wide from 16, which leaves 16 on the right as well.
 */
const bill = drawing(
  () =>
    rect(0, 0, 130, 260, '#fffdf6', 4) +
    [30, 60, 90, 120, 150].map(y => rect(16, y, 98, 10, '#c9c2d8')).join('') +
    rect(16, 190, 98, 34, '#d8384e', 4),
);
/**
 * The number has to agree with the talk: the first right reply names thirty thousand, and one per
 * cent off in the third step saves 30000 * 0.01 = 300. In dear it is scaled by 0.47 to about 56 by
 * 28, and moving it by -28 puts its middle at x = 0 of the bag.
 */
const price = drawing(() => rect(0, 0, 120, 60, '#ffe14d', 10) + written('30000', 10, 10, 100, 40, '#c63a3a'));
/** With its price. */
const dear = drawing(() => drawIcon('handbag').svg() + drawn('translate(-28 -50) scale(0.47)', price.svg()));
/** The other two in the world, and three more. */
const bags = Object.fromEntries(
  [-220, -150, -80, 62, 132].map((x, i) => [`bao${i}`, picture('icon:handbag', { stands: [x, 288], size: 66 })]),
);
/**
 * Her soul is in love with the bag, so its moods run against those of the friend: while a right
 * reply is given it shakes sadly and gui claps. The keys name the moments of the conversation, and
 * as const keeps the motions and moods as exact words for the types.
 */
const soul = {
  animation: { motion: 'float', mood: 'love' },
  animation1: { motion: 'talk', mood: 'love' },
  while_right: { motion: 'shake', mood: 'sad' },
} as const;
/**
 * Drawn in two places: as hun beside the bag until step 6, then as hun2 inside a window at the bag
 * until the deed is done. Long chestnut hair like that of nv shows whose soul it is, so the two
 * must change together. Both are listed under together in her bubble, as she answers with both
 * halves.
 */
const ghost = person('ghost', { hair: 'long', hairColor: 'chestnut', mood: 'love', acts: soul });

/**
 * The friend asks and the saleswoman adds her bait in also, so the answers name dao_talk
 * themselves, or they would go to the asker. The third wrong reply loses, and keeps leaves the
 * count as it is: after '-+=+-' and a revival in step 5, a single '-' loses again. Step 7 is won
 * by the deed: a double tap on qianbao brings out zhangdan, which may be dropped on shenshang or
 * on hun2, the soul in the bag. With step 6 the bag leaves the hand of dao and stands in after_6.
 */
export default conversation({
  id: 30923,
  name: '魂飞走了快追',
  title: '别让魂跟着包走了',
  set: { doubleTapSeconds: 0.25 },
  loses: { at: 3, back: 'step', keeps: true },
  levelType: '搞笑',
  view: { at: [0, -70], width: 750 },
  bubbles: {
    gui_talk: { at: [-240, 130], who: 'gui' },
    nv_talk: { at: [-20, 160], who: 'nv', together: ['hun', 'hun2'] },
    dao_talk: { at: [245, 130], tail: 'right', who: 'dao' },
  },
  asks: 'gui_talk',
  replies: 'nv_talk',
  lines: {
    start: ['nv_talk', '上个月也是，看一眼包，脚就不听话'],
    lose: ['dao_talk', '这位魂，收银台这边请'],
    lose2: ['gui_talk', '又没了，上个月也是这么没的'],
    win: ['gui_talk', '回来了，走，喝奶茶去'],
    win2: ['dao_talk', '等等，隔壁奶茶也是我家开的'],
  },
  steps: [
    {
      asks: '先看价签，看价签',
      also: ['dao_talk', '美女，这个包在喊您'],
      replies: [
        ['喊的是三万', '它喊的是，三万', ['dao_talk', '您听得真清楚']],
        ['它认错人了', '它认错人了，我姓穷', ['dao_talk', '没认错，它就爱姓穷的']],
        ['它喊我什么', '它喊我什么', ['dao_talk', '喊您，快带我回家']],
      ],
    },
    {
      asks: '先数数，看看你身后的架子',
      also: ['dao_talk', '全世界就三个'],
      replies: [
        ['架上有五个', '架子上，就摆着五个', ['dao_talk', '那是它的妹妹们']],
        ['我有八十个', '塑料袋，我家有八十个', ['dao_talk', '加上它，八十一个']],
        ['另外两个呢', '另外两个在哪', ['dao_talk', '在后面，一起拿吗']],
      ],
    },
    {
      asks: '九九折，三万块，省三百',
      also: ['dao_talk', '打折，就今天'],
      replies: [
        ['省三万', '那不买，省三万', ['dao_talk', '哪有您这么省的']],
        ['省三百', '哇，能省三百', ['dao_talk', '对，买十个，省三千']],
        ['再打一点', '再打一点嘛', ['dao_talk', '九八，我跟店长哭来的']],
      ],
    },
    {
      asks: '背上它，就得喝西北风',
      also: ['dao_talk', '背上它，走路都带风'],
      replies: [
        ['我怕冷', '我怕冷，不要风', ['dao_talk', '那我给您找个带毛的']],
        ['头发会飘', '带风好呀，头发能飘', ['dao_talk', '飘起来，像拍广告']],
        ['风有多大', '风有多大呀', ['dao_talk', '能把您吹到收银台']],
      ],
    },
    {
      asks: '你挣三千，上个月那包，还要还两千',
      also: ['dao_talk', '分期，一个月才两千'],
      replies: [
        ['还差一千', '还两个两千，还差一千', ['dao_talk', '您怎么突然会算了']],
        ['还剩一千', '三千减两千，还剩一千', ['dao_talk', '正好，再配个钱包']],
        ['分几期', '能分几期', ['dao_talk', '分到您退休']],
      ],
    },
    {
      asks: '快出来，当心拉链',
      also: ['dao_talk', '您看，您的魂都进去了'],
      replies: [
        ['夹头发了', '哎哟，拉链夹我头发了', ['dao_talk', '别扯，那是样品']],
        ['里面真香', '里面真香呀', ['dao_talk', '真皮的，住着也舒服']],
        ['有窗户吗', '里面有窗户吗', ['dao_talk', '拉开拉链，就是窗户']],
      ],
    },
    {
      asks: '钱包还在不在，快看看',
      also: ['dao_talk', '来，密码，六位数'],
      replies: [
        ['一二三四五', '一二三四五', ['dao_talk', '好，还差一位']],
        ['是我生日', '是我生日', ['dao_talk', '生日快乐，刷好了']],
        ['我忘了', '密码，我忘了', ['dao_talk', '没事，刷脸也行']],
      ],
      deed: '啊，上个月那个包，还没还完',
      takes: 'zhangdan',
      onto: ['shenshang', 'hun2'],
      tips: '双击钱包，|拖动账单给女孩',
    },
  ],
  goes: {
    lose: { lou: [-75, 0] },
    lose2: { hun: [720, 20], dai: [700, 0], dao: [820, FEET] },
    win2: { dao: [745, FEET] },
  },
  openers: {
    qianbao: { by: 'double', was: 'wallet', at: [-120, -440], size: 120, after: 6, stays: true, front: true },
  },
  things: { zhangdan: { what: bill, at: [-120, -320], size: 150, behind: 'qianbao' } },
  room: {
    lou: group({
      dian2: picture(backdrop('shop', 'evening'), { at: [740, 0], scale: [-1, 1] }),
      dian: picture(backdrop('shop', 'evening')),
      ...bags,
    }),
  },
  game: {
    shenshang: area([200, 460], { at: [-20, -210] }),
    gui: figure(
      person('woman', {
        wears: 'hoodie',
        color: 'yellow',
        hair: 'bun',
        acts: {
          animation: { motion: 'pull', mood: 'worried' },
          animation1: { motion: 'shout', mood: 'worried' },
          while_right: { motion: 'clap', mood: 'joy' },
          while_wrong: { motion: 'scared', mood: 'shocked' },
          at_lose2: { motion: 'cry', mood: 'cry' },
          at_win: { motion: 'happy', mood: 'joy' },
        },
      }),
      { at: [-195, FEET] },
    ),
    before_6: group({ hun: figure(ghost, { at: [122, -312], scale: 0.4 }) }),
    nv: figure(
      person('woman', {
        wears: 'trenchCoat',
        color: 'sky',
        hair: 'long',
        hairColor: 'chestnut',
        acts: {
          animation: { motion: 'shake', mood: 'love' },
          animation1: { motion: 'talk', mood: 'love' },
          at_704: { motion: 'scared', mood: 'shocked' },
          at_win: { motion: 'idle', mood: 'happy' },
          at_lose: BEATEN,
        },
      }),
      { at: [-20, FEET], scale: 0.96 },
    ),
    dao: figure(
      person('woman', {
        wears: 'suit',
        color: 'black',
        hair: 'ponytail',
        slots: {
          before_6: { icon: dear, flip: true, at: 'handRight', size: 150, grip: [0.5, 0.06] },
        },
        acts: {
          // Her hands stay down, as half a soul is in the bag that she holds.
          animation1: { motion: 'nod', mood: 'happy' },
          while_right: { motion: 'shake', mood: 'shocked' },
          while_wrong: { motion: 'nod', mood: 'joy' },
          at_704: { motion: 'still', mood: 'shocked' },
        },
      }),
      { at: [245, FEET], scale: [-1, 1] },
    ),
    // The bag has been put down, and most of her is in it.
    after_6: group(
      {
        dai: group({
          before_704: window([150, 150], { hun2: figure(ghost, { at: [0, -130], scale: 0.4 }) }, { at: [112, -285] }),
          bao: picture(dear, { stands: [112, -490], size: 150 }),
        }),
      },
      { hidden: true },
    ),
    hearts: hearts(3, [0, 395]),
  },
});
