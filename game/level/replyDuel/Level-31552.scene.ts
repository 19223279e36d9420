// A young lord in his carriage and a girl in a taxi are a thousand years apart, and have to
// give the same answers, in words that both times know. Where the road ends at a wall, she draws a door with her lipstick.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { animal, COVERED, drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  collage,
  component,
  conversation,
  figure,
  group,
  picture,
  window,
} from '../../../workshop/kit/index.ts';

const hidden = true;
/**
 * The people of both times stand at this height, at full size in the opening view and at 0.82 in
 * the game, so the two halves share one floor.
 */
const FEET = -465;
/**
 * Half of the view's 750. The windows stand at 187 and -187, so they reach from -0.5 to 374.5 and
 * from -374.5 to 0.5, and overlap by one in the middle instead of leaving a gap.
 */
const HALF = [375, COVERED.height] as const;
/**
 * Taxi and carriage share this, so both move by the same size and at the same pace.
 */
const drives = [component('NodeAnimation', { size: 5, seconds: 0.9 })];
/**
 * Four people use these, so both times nod or shake alike at the same answer. Without as const the
 * motions and moods would widen to string.
 */
const acts = {
  animation1: { motion: 'talk', mood: 'happy' },
  while_right: { motion: 'nod', mood: 'joy' },
  while_wrong: { motion: 'shake', mood: 'shocked' },
} as const;
/**
 * Made once and shown twice, as lang0 in the opening view and as lang beside the carriage. The
 * kiss mark is on him from the start but hidden until after_704. At lose2 the two never got to
 * speak, so hides takes the mark off while he cries.
 */
const lord = person('scholar', {
  color: 'sky',
  slots: { shan: { icon: 'folding-hand-fan', at: 'handLeft', size: 100 }, after_704: { look: 'kissMark', hidden } },
  acts: {
    ...acts,
    at_704: { motion: 'still', mood: 'love' },
    at_lose2: { motion: 'cry', mood: 'cry', hides: ['after_704'] },
  },
});
/**
 * Both places that show her mirror her with a negative x scale, so she is turned the other way
 * from the lord. Her at_704 writes, because she draws the door then, while his shows love.
 */
const girl = person('woman', {
  wears: 'modern',
  hair: 'long',
  acts: { ...acts, at_704: { motion: 'write', mood: 'happy' }, at_lose2: { motion: 'cry', mood: 'cry' } },
});

/** Something looks out of it. */
const bag = collage(['lipstick', 22, 46, 62], ['icon:handbag', 0, 0, 120]);

/** With a lipstick nobody draws straight. */
const door = drawing(
  () =>
    shape('-64,0,0 -60,-170,0.3 -40,-226 0,-244 42,-224 62,-168,0.3 64,0,0', '#ffd9e4') +
    line('-64,0 -60,-170 -40,-226 0,-244 42,-224 62,-168 64,0', '#e0284f', 13) +
    dot(34, -104, 11, '#e0284f'),
);
/**
 * Sixteen joints, 40 apart: the first is at 20 and the last at 20 + 15 * 40 = 620, inside the
 * height of 640. A taller wall needs a larger length too, or its end stays bare. It is placed at
 * the size it is drawn.
 */
const wall = drawing(
  () =>
    rect(0, 0, 70, 640, '#a8583f', 6) +
    Array.from({ length: 16 }, (_, i) => line(`4,${20 + i * 40} 66,${20 + i * 40}`, '#d99a7c', 5)).join(''),
);

/**
 * Mistakes don't stop the ride: with loses at 'end' the steps go on, and 'first' returns to the
 * earliest mistake, which is step 4 after '+++-+='. Step 7 needs the deed: the lipstick from the
 * opened bag goes to qiang, 150 wide around a wall of 70, so the drop need not hit the wall
 * itself. nv and the door are in game and not in view2, because the win narrows view2 to 0 while
 * both glide right; inside it they would vanish. view1 moves to x 0 then, which brings lang from
 * -91 to 96, near lang_talk.
 */
export default conversation({
  id: 31552,
  name: '两个时空一起答',
  title: '一句话答好古今两边',
  sounds: { once_lose2: { sound: 'scratch' } },
  loses: { at: 'end', back: 'first', strictly: { at: 1, back: 'first' } },
  levelType: '搞笑',
  view: {
    at: [0, -70],
    width: 750,
    of: {
      jin0: picture(backdrop('street', 'evening'), { at: [375, 0] }),
      gu0: picture(backdrop('ancientStreet'), { at: [-375, 0] }),
      lang0: figure(lord, { at: [-150, FEET] }),
      nv0: figure(girl, { at: [150, FEET], scale: [-1, 1] }),
    },
  },
  bubbles: {
    fu_talk: { at: [-262, 45], who: 'fu' },
    ji_talk: { at: [262, 45], tail: 'right', who: 'ji' },
    ta_talk: { at: [-105, 45], voice: 'woman', who: 'lang', together: ['nv'] },
    nv_talk: { at: [105, 45], tail: 'right', who: 'nv' },
    lang_talk: { at: [70, 45], who: 'lang' },
    lao_talk: { at: [-105, 45], who: 'fu' },
  },
  asks: 'fu_talk',
  replies: 'ta_talk',
  lines: {
    start: ['', '隔着一千年，两个人同时叫了辆车'],
    lose: ['fu_talk', '公子，一步没走，收您双份'],
    lose2: ['ta_talk', '又没说上话，下个一千年吧'],
    win: ['lang_talk', '姑娘，你家这门，是草莓味的'],
    win2: ['lao_talk', '公子，两位，得加钱'],
  },
  steps: [
    {
      asks: '公子，去哪儿',
      also: ['ji_talk', '美女，去哪儿'],
      replies: [
        ['去驿站', '去驿站', ['ji_talk', '驿站，取快递呀，好嘞']],
        ['去机场', '去机场', '鸡场，公子要买鸡呀'],
        ['去衙门', '去衙门', ['ji_talk', '衙门，哪个剧组的']],
      ],
    },
    {
      asks: '公子，马饿了',
      also: ['ji_talk', '美女，车没油了'],
      replies: [
        ['给它加满', '给它加满，算我的', '加满了，它都打嗝了'],
        ['喂草', '喂它吃草', ['ji_talk', '我这是车，不是羊']],
        ['加九五的', '加九五的', '九五之尊，您是皇上呀'],
      ],
    },
    {
      asks: '前面有人耍猴',
      also: ['ji_talk', '前面有人直播'],
      replies: [
        ['看完打赏', '看完再走，记得打赏', ['ji_talk', '赏了，给送了朵花']],
        ['送个火箭', '送他个火箭', '火箭，那不得着火呀'],
        ['扔个铜板', '扔他个铜板', ['ji_talk', '别扔，那是我手机屏幕']],
      ],
    },
    {
      asks: '公子，怎么付钱',
      also: ['ji_talk', '美女，怎么付钱'],
      replies: [
        ['到了再给', '到了再给，少不了你的', '行，我信得过您'],
        ['扫码', '我扫码', '扫马，马昨天刚洗过'],
        ['给银票', '给你银票', ['ji_talk', '银票，游戏币我不收']],
      ],
    },
    {
      asks: '天冷，加件披风吧',
      also: ['ji_talk', '天冷，开暖风吧'],
      replies: [
        ['要大点的', '要大点的', ['ji_talk', '好嘞，风开到最大']],
        ['要厚点的', '要厚点的', ['ji_talk', '风哪有论厚薄的']],
        ['二十六度', '二十六度', '渡船呀，渡船在那边'],
      ],
    },
    {
      asks: '这么急，去见谁',
      also: ['ji_talk', '这么急，见谁呀'],
      replies: [
        ['见心上人', '见心上人，还没见过面', ['ji_talk', '没见过就上心，这叫缘分']],
        ['见网友', '去见网友', '网友，是打鱼的朋友吧'],
        ['见娘子', '去见娘子', ['ji_talk', '娘子，您演白蛇呀']],
      ],
    },
    {
      asks: '没路了，是堵墙',
      also: ['ji_talk', '墙上也没个门，你包里有吗'],
      replies: [
        ['翻过去', '那翻过去', '马说它不会翻'],
        ['撞过去', '那撞过去', ['ji_talk', '车是我贷款买的']],
        ['回家', '那回家吧', '好嘞，没出发也是钱'],
      ],
      deed: ['nv_talk', '没有门，那我画一扇'],
      takes: 'kouhong',
      onto: 'qiang',
      after: 'bao',
      tips: '上滑打开手提包，|拖动口红到中间的墙',
    },
  ],
  openers: {
    bao: { by: 'up', was: bag, at: [165, -440], size: 120, after: 6, front: true },
  },
  things: { kouhong: { what: 'lipstick', at: [165, -330], size: 110, behind: 'bao' } },
  room: {
    view2: window(
      HALF,
      {
        jin: picture(backdrop('street', 'evening')),
        che2: picture('taxi', { stands: [60, -400], size: 380, has: drives }),
        ji: figure(person('man', { wears: 'hoodie', color: 'green', slots: { mao: { look: 'beanieHat' } }, acts }), {
          at: [105, FEET],
          scale: [-0.82, 0.82],
        }),
      },
      { at: [187, 0] },
    ),
    view1: window(
      HALF,
      {
        gu: picture(backdrop('ancientStreet')),
        che1: picture('carriage', { stands: [-113, -390], size: 520, has: drives }),
        ma: figure(animal('horse', { mood: 'hungry', acts: { at_201_1: { motion: 'idle', mood: 'happy' } } }), {
          at: [-8, -420],
          scale: 0.95,
        }),
        fu: figure(person('oldMan', { wears: 'scholar', color: 'brown', slots: { mao: { look: 'strawHat' } }, acts }), {
          at: [-125, FEET],
          scale: 0.82,
        }),
        lang: figure(lord, { at: [96, FEET], scale: 0.82 }),
      },
      { at: [-187, 0] },
    ),
  },
  game: {
    after_7: picture(wall, { at: [0, -150], size: [70, 640], hidden }),
    after_lose: picture(wall, { at: [0, -150], size: [70, 640], hidden }),
    after_lose2: picture(drawProp('scratches', { color: '#5e2f2a' }), { at: [0, 40], size: 84, hidden }),
    qiang: area([150, 560], { at: [0, -180] }),
    before_lose: group({
      after_704: group(
        {
          men: picture(door, { stands: [0, -465], size: 185 }),
          guang: picture('hearts', { at: [0, 40], size: 84 }),
        },
        { hidden },
      ),
    }),
    nv: figure(girl, { at: [105, FEET], scale: [-0.82, 0.82] }),
    after_bao: picture('icon:handbag', { at: [165, -440], size: 120, hidden }),
  },
});
