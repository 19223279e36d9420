// A guest finds fault with everything, the new waitress apologises for everything, and the landlady has an
// answer. In the end there is only one word left to say. The guest is her mother. The last word is made of three.
// What she complains of is her own doing, and can be seen on her. Both wear the same necklace.
// She has to pay all the same.

import { line, oval } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import {
  backdrop,
  conversation,
  DUEL,
  figure,
  hearts,
  picture,
  STRUCK,
  STRUCK_GREY,
} from '../../../workshop/kit/index.ts';
import { PAIR } from './replyDuel.scene.ts';

/**
 * Goes on the guest's face as slot "fan", 22 in size. It has to be there before the third
 * question, where she claims not to have had a bite and the first reply asks whose grain is by her
 * mouth. The grey outline keeps the white oval visible against whatever lies behind it. The "fan"
 * among the game's pictures is the bowl of rice, a different thing under the same key.
 */
const grain = drawing(() => oval(14, 9, 12, 7, '#ffffff', 'stroke="#b9b3c9" stroke-width="2"'));
/** A chopstick and a toothpick. */
const pair = drawing(
  () => line('30,140 10,6', '#8a4b2a', 9) + line('34,140 62,66', '#6b4a35', 10) + line('34,140 62,66', '#fff3d0', 6),
  () => ({ x: 0, y: 0, width: 70, height: 146 }),
);
/**
 * Given as "also" in all eight steps, so the waitress apologises beside each question, whoever is
 * to blame. The pair is a bubble and its text, and the line break splits the text into two short
 * rows. "as const" keeps the first part the literal name xiao_talk instead of a plain string, so
 * that it can be matched against the bubbles below. Her last line, win3, opens with the same
 * apology and then names the bill.
 */
const SORRY = ['xiao_talk', '对不起，\n都是我的错'] as const;

/**
 * The guest's slots are the proof for the replies, so text and picture must change together:
 * "jing" is the sunglasses of the second question, "fan" the grain of the third, "kuai" the
 * unequal sticks of the fifth. Both women have a "lian" necklace, which prepares the mirror in the
 * seventh. In the eighth all three replies are the same word and each is brushed off; only merged
 * do they give the deed. In her acts DUEL is spread first, so the entries after it win: a wrong
 * reply makes her nod with an evil face. The negative first scale mirrors her towards the others.
 */
export default conversation({
  id: 29284,
  name: '道歉要有诚意',
  title: '帮新来的服务员回嘴',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    lao_talk: { at: [-235, 130], who: 'lao' },
    xiao_talk: { at: [0, 95], voice: 'girl', who: 'xiao' },
    ke_talk: { at: [290, 50], tail: 'right', who: 'ke' },
  },
  asks: 'ke_talk',
  replies: 'lao_talk',
  lines: {
    start: ['ke_talk', '叫妞妞出来，这菜没法吃'],
    lose: ['lao_talk', '行，我道歉，这顿算我的'],
    lose2: ['ke_talk', '那再来两斤虾，打包'],
    win: ['lao_talk', '妈，您想吃就说，别骂我的人'],
    win2: ['ke_talk', '我来看看，谁敢欺负我家妞妞'],
    win3: ['xiao_talk', '对不起，一共四百八'],
  },
  steps: [
    {
      asks: '汤里有根头发，白的',
      also: SORRY,
      replies: [
        ['是您的', '白头发，全店就您有', '它，它自己跳进去的'],
        ['新来的掉的', '是新来的掉的', '她头发是黑的，你当我瞎'],
        ['换一碗', '给您换一碗', '换一碗，头发也换根新的'],
      ],
    },
    {
      asks: '这鱼怎么黑乎乎的',
      also: SORRY,
      replies: [
        ['摘了墨镜', '您把墨镜摘了再看', '哦，红的，红烧的'],
        ['烤糊了', '可能是烤糊了', '糊了你还端上来'],
        ['新品种', '这叫黑鱼，新品种', '黑鱼得便宜点吧'],
      ],
    },
    {
      asks: '等半小时了，我一口没吃上',
      also: SORRY,
      replies: [
        ['嘴边有饭', '没吃上，嘴边那粒饭是谁的', '这，这是早上的'],
        ['厨师新来的', '厨师也是新来的', '那他是边学边炒'],
        ['马上就来', '菜马上就来', '马上，马也得吃饭'],
      ],
    },
    {
      asks: '这米饭，怎么一粒一粒的',
      also: SORRY,
      replies: [
        ['连着的叫粥', '连在一起的叫粥，给您来一碗', '粥，粥也行'],
        ['多嚼嚼', '您多嚼嚼就好了', '我牙是新的，舍不得'],
        ['我捏一捏', '我给您捏成一团', '你洗手没有'],
      ],
    },
    {
      asks: '妞妞，这筷子怎么一长一短',
      also: SORRY,
      replies: [
        ['短的是牙签', '短的那根，是牙签', '哦，怪不得夹不住'],
        ['锯一下', '我给您锯一样长', '那不就都短了'],
        ['换一双', '给您换一双', '换来的，也是一长一短'],
      ],
    },
    {
      asks: '这么小一盘，收我四十八',
      also: SORRY,
      replies: [
        ['您吃剩的', '刚才一大盘，您吃成小盘了', '吃，吃得快也怪我呀'],
        ['打八折', '给您打个八折', '八折的盘子，是不是更小'],
        ['盘子贵', '主要是盘子贵', '那我把盘子带走'],
      ],
    },
    {
      asks: '你这嘴，我要找你妈告状',
      also: SORRY,
      replies: [
        ['照照镜子', '您照照镜子，就找着她了', '你，你早就认出我了'],
        ['别告诉她', '别告诉我妈', '怕了吧，她可凶了'],
        ['我没妈', '我是石头里蹦出来的', '白养你三十年'],
      ],
    },
    {
      asks: '再顶嘴，晚上别回家吃饭',
      also: SORRY,
      replies: [
        ['妈', '妈', '蚊子叫呢，没吃饭呀'],
        ['妈', '妈', '没听见，大点声'],
        ['妈', '妈', '小声喊，不算数'],
      ],
      merges: ['', '妈！'],
      trap: true,
      deed: '妈！',
      tips: '拖动所有选项合为一个，随后|点击妈！',
    },
  ],
  game: {
    room: picture(backdrop('restaurant', 'evening')),
    xiao: figure(
      person('maid', {
        mood: 'shy',
        hair: 'bun',
        slots: { ...STRUCK, after_win3: { icon: 'receipt', at: 'handRight', size: 110, hidden: true } },
        acts: {
          animation: { motion: 'idle', mood: 'worried' },
          at_win3: { motion: 'give', mood: 'happy' },
          animation1: { motion: 'bow', mood: 'sad' },
          while_right: { motion: 'scared', mood: 'shocked' },
          while_wrong: DUEL.animation2,
        },
      }),
      { at: [0, -440], scale: 0.9 },
    ),
    ke: figure(
      person('oldWoman', {
        wears: 'evening',
        color: 'wine',
        mood: 'angry',
        slots: {
          ...STRUCK_GREY,
          jing: { look: 'sunglasses' },
          lian: { look: 'necklace' },
          fan: { icon: grain, at: 'face', size: 22, dx: 36, dy: 34 },
          kuai: { icon: pair, at: 'handRight', size: 146, grip: [0.46, 0.88] },
        },
        acts: {
          ...DUEL,
          animation1: { motion: 'argue', mood: 'angry' },
          animation3: { motion: 'still', mood: 'shy' },
          while_wrong: { motion: 'nod', mood: 'evil' },
          at_win2: { motion: 'laugh', mood: 'joy' },
        },
      }),
      { at: [235, -465], scale: [-1.04, 1.04] },
    ),
    zhuo: picture('table', { stands: [150, -560], size: 240 }),
    yu: picture('steamedFish', { at: [95, -432], size: 104 }),
    tang: picture('soup', { at: [180, -425], size: 74 }),
    fan: picture('rice', { at: [245, -425], size: 62 }),
    lao: figure(
      person('woman', {
        wears: 'modern',
        hair: 'bun',
        slots: { ...STRUCK, lian: { look: 'necklace' }, wei: { wear: 'apron', color: 'white' } },
        acts: DUEL,
      }),
      { at: [-235, -465] },
    ),
    hearts: hearts(3, [0, 395]),
  },
});
