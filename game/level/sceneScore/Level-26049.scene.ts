// A painter draws her from what she says on the telephone: a goose-egg face, willow-leaf
// brows, a cherry mouth. She means every word, and comes in looking like that.

import { oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, moving, type PropName, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene } from './makeOver.scene.ts';

const hidden = true;
type XY = readonly [number, number];

const board = drawing(
  () => rect(-190, -470, 380, 470, '#b5773f', 14) + rect(-172, -452, 344, 434, '#fffdf6', 8),
  () => ({ x: -190, y: -470, width: 380, height: 470 }),
);
const plainHead = drawing(
  () => oval(0, 0, 105, 130, '#ffd9b8'),
  () => ({ x: -105, y: -130, width: 210, height: 260 }),
);
const seed = drawing(
  () =>
    shape('0,-130 60,-40 84,50 50,116 0,130 -50,116 -84,50 -60,-40', '#4b3c3a') +
    shape('0,-90 12,0 10,90 0,104 -10,90 -12,0', '#f3e9dc') +
    shape('34,-40 46,40 34,96 26,40', '#f3e9dc') +
    shape('-34,-40 -46,40 -34,96 -26,40', '#f3e9dc'),
  () => ({ x: -84, y: -130, width: 168, height: 260 }),
);
/** The middle of the face on the paper, and how much larger than life it is. */
const [MIDDLE, LARGE] = [-225, 1.3];
/** A thing by its middle. */
function drawn(name: PropName, [x, y]: XY, scale = 1) {
  const what = drawProp(name);
  const { y: top, height } = what.box();
  const size = scale * LARGE;
  return { what, at: [x * LARGE, MIDDLE + (y + 215) * LARGE - (top + height / 2) * size] as const, scale: size };
}
const twice = (what: PropName, [x, y]: XY, scale = 1) => [drawn(what, [-x, y], scale), drawn(what, [x, y], scale)];

const blush = drawing(
  () => oval(0, 0, 44, 28, '#f7a3b8') + oval(0, 0, 28, 17, '#f27f9c'),
  () => ({ x: -44, y: -28, width: 88, height: 56 }),
);

const portrait = moving({ ban: board });
const painter = person('man', {
  hair: 'messy',
  wears: 'casual',
  color: 'navy',
  slots: { brush: { icon: 'paintbrush', at: 'handRight', size: 120 } },
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    hua: { motion: 'wipe', mood: 'joy' },
    jing: { motion: 'still', mood: 'shocked' },
  },
});
const on = (icon: string, size: number, dx: number, dy: number, z: number) =>
  ({ icon, at: 'face', size, dx, dy, z }) as const;
const herself = person('woman', {
  hair: 'none',
  wears: 'casual',
  color: 'green',
  slots: {
    egg: on('egg', 250, 0, -10, 90),
    leaf1: on('herb', 62, -56, -62, 94),
    leaf2: on('herb', 62, 56, -62, 94),
    eye1: on('cherry-blossom', 46, -34, -26, 92),
    eye2: on('cherry-blossom', 46, 34, -26, 92),
    nose: on('garlic', 46, 0, 2, 92),
    mouth: on('cherries', 52, 0, 44, 92),
    cup1: on('wine-glass', 40, -50, 30, 92),
    cup2: on('wine-glass', 40, 50, 30, 92),
    kelp: { icon: 'draw:kelp', at: 'head', size: 150, z: 93 },
  },
  acts: { xiao: { motion: 'wave' }, qi: { motion: 'handsOnHips' } },
});

export default makeOverScene({
  id: 26049,
  name: '她说她长这样',
  title: '照她说的，给她画张像',
  TimerNum: 180,
  levelType: '搞笑',
  loses: { at: 'end', silent: true },
  who: 'lian',
  speaks: 'nv_talk',
  view: { at: [0, -110], width: 740 },
  bubbles: {
    nv_talk: { at: [-270, 215], who: 'dianhua', voice: 'woman' },
    nan_talk: { at: [-110, 80], tail: 'right' },
    men_talk: { at: [-275, 110], tail: 'right', who: 'laike' },
  },
  vain: { nan: ['nan_talk', '我只会画，长啥样得听她的'] },
  lines: {
    '10001': ['nv_talk', '喂，画家吗，我说啥你就画啥，别改'],
    win: ['men_talk', '真像照镜子'],
    win2: ['nan_talk', '您真长这样'],
    win3: ['men_talk', '昨天那张，把我画成人了'],
    lose: ['men_talk', '这是谁呀'],
    lose2: ['nan_talk', '您说得太美，我给画岔了'],
  },
  steps: [
    {
      asks: '我的脸没有棱角，轻拿轻放',
      cards: {
        edan: ['鹅蛋', 'icon:egg', '', drawn('icon:egg', [0, -215], 2.6)],
        renlian: ['人脸', plainHead, '', { what: plainHead, at: [0, MIDDLE], scale: 1.2 }],
        guazi: ['瓜子', seed, '', { what: seed, at: [0, MIDDLE], scale: 1.2 }],
      },
    },
    {
      asks: '眉毛又细又弯，风一吹往河边垂',
      cards: {
        liuye: ['柳叶', 'icon:herb', '', twice('icon:herb', [46, -290], 0.6)],
        meibi: ['眉笔', 'browPencil', '', twice('browPencil', [46, -290], 0.5)],
        xiangjiao: ['香蕉', 'icon:banana', '', twice('icon:banana', [46, -290], 0.6)],
      },
    },
    {
      asks: '眼睛会开，开完了才结桃子',
      cards: {
        taohua: ['桃花', 'icon:cherry-blossom', '', twice('icon:cherry-blossom', [46, -240], 0.5)],
        yanjing: ['眼镜', 'icon:glasses', '', drawn('icon:glasses', [0, -240], 1.4)],
        taozi: ['桃子', 'icon:peach', '', twice('icon:peach', [46, -240], 0.6)],
      },
    },
    {
      asks: '鼻子有福气，一吃饺子就有人找它',
      cards: {
        suantou: ['蒜头', 'icon:garlic', '', drawn('icon:garlic', [0, -200], 0.6)],
        gaobi: ['高鼻梁', 'icon:nose', '', drawn('icon:nose', [0, -200], 0.7)],
        zhubi: ['猪鼻', 'icon:pig-nose', '', drawn('icon:pig-nose', [0, -200], 0.6)],
      },
    },
    {
      asks: '嘴小又红，不辣人，就是心有点硬',
      cards: {
        yingtao: ['樱桃', 'icon:cherries', '', drawn('icon:cherries', [0, -145], 0.65)],
        kouhong: ['口红', 'icon:lipstick', '', drawn('icon:lipstick', [0, -145], 0.65)],
        lajiao: ['辣椒', 'icon:hot-pepper', '', drawn('icon:hot-pepper', [0, -145], 0.7)],
      },
    },
    {
      asks: '头发又黑又亮，泡一宿长三倍',
      cards: {
        haidai: ['海带', 'kelp', '', drawn('kelp', [0, -338], 0.62)],
        jiafa: ['假发', 'wig', '', drawn('wig', [0, -300], 1)],
        miantiao: ['面条', 'icon:spaghetti', '', drawn('icon:spaghetti', [0, -320], 1.4)],
      },
    },
    {
      asks: '最后，笑起来两个窝，谁看谁醉',
      cards: {
        jiubei: ['酒杯', 'icon:wine-glass', '', twice('icon:wine-glass', [62, -165], 0.55)],
        saihong: [
          '腮红',
          'compact',
          '',
          [
            { what: blush, at: [-80, MIDDLE + 65] },
            { what: blush, at: [80, MIDDLE + 65] },
          ],
        ],
        niaowo: ['鸟窝', 'icon:nest-with-eggs', '', twice('icon:nest-with-eggs', [62, -165], 0.6)],
      },
    },
  ],
  cues: {
    right: { nan: 'hua' },
    ask: { nan: 'animation' },
    win: { laike: true, nan: 'jing' },
    win3: { laike: 'xiao' },
    lose: { laike: true, nan: 'jing' },
    lose2: { laike: 'qi' },
  },
  game: {
    studio: picture(backdrop('room', 'evening')),
    // She is heard all over the studio.
    ledge: picture('wallShelf', { at: [-290, 112], size: 130 }),
    dianhua: picture('icon:telephone', { at: [-290, 160], size: 90 }),
    easel: picture('ladder', { stands: [172, -430], size: [230, 560] }),
    hua: group({ lian: figure(portrait, { at: [172, -255], scale: 0.98 }) }),
    laike: figure(herself, { at: [-272, -440], scale: 0.8, hidden }),
    nan: figure(painter, { at: [-100, -440], scale: 0.76 }),
  },
});
